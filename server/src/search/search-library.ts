import {
  findKanaEntry,
  isKanaText,
  isVocabularyDetailText,
  type ParsedSearchQuery,
  type PrimaryLanguageCode,
  type SearchResultType,
  shouldSearchType,
  vocabularyTopicPath,
} from '@wendle/common';
import type { SearchHits, SearchOverview, SearchSection, SearchVocabularyHit } from '@wendle/common/contract';
import { filterStories, originalTitle } from '../articles/article-list';
import type { Content } from '../content/load-content';
import type { Entry } from '../dictionary/entry';
import { findInflected, findSpoken, hasOnlyJapaneseKanji, type WordSources } from '../dictionary/named-words';
import { hasKana } from '../dictionary/search-scores';
import { looseRomajiToHiragana, soundKey, soundKeys } from '../dictionary/sound-key';
import { searchWords, toWordHit } from '../dictionary/word-search';
import { searchTopics } from '../topics/search-topics';
import type { Topic } from '../topics/topics';

export interface SearchSources extends WordSources {
  content: Content;
  topics: readonly Topic[];
}

export interface FoundPage<Items = SearchSection['items']> {
  items: Items;
  total: number;
}

/** One page of a type's hits, the best first. A type that the text can't mean has none. */
export function searchType(
  sources: SearchSources,
  query: ParsedSearchQuery,
  type: SearchResultType,
  { page = 1, limit, language }: { page?: number; limit: number; language: PrimaryLanguageCode },
): FoundPage | Promise<FoundPage> {
  if (!shouldSearchType(query, type)) return { items: [], total: 0 };
  const takePage: TakePage = (found, toHit) => ({
    items: found.slice((page - 1) * limit, page * limit).map(toHit),
    total: found.length,
  });
  return SEARCHES[type](sources, query, language, takePage);
}

type TakePage = <Found, Hit>(found: readonly Found[], toHit: (found: Found) => Hit) => FoundPage<Hit[]>;

type Search<Hit> = (
  sources: SearchSources,
  query: ParsedSearchQuery,
  language: PrimaryLanguageCode,
  takePage: TakePage,
) => FoundPage<Hit[]> | Promise<FoundPage<Hit[]>>;

const SEARCHES: { [Type in SearchResultType]: Search<SearchHits[Type]> } = {
  async vocabulary(sources, { normalized, japanese }, language, takePage) {
    const found: (Entry | string)[] = await searchWords(sources, japanese ?? normalized, language);
    if (japanese && found.length === 0) {
      const page = sources.dictionary.find(japanese);
      found.push(...(page ? [page] : mayBeWord(japanese, language) ? [japanese] : []));
    }
    return takePage(found, (entry) => toWordHit(entry, language, normalized));
  },

  kana: (_, { kanaPages = [] }, _language, takePage) =>
    takePage(
      kanaPages.flatMap((kana) => findKanaEntry(kana) ?? []),
      ({ kana, romaji }) => ({ kana, romaji }),
    ),

  article({ content }, { normalized, jlptLevel }, language, takePage) {
    const filter = jlptLevel ? { jlptLevel } : { search: normalized };
    const found = filterStories(content.stories, { ...filter, language }, new Map());
    return takePage(found, ({ story, meant, others }) => ({
      article: { id: story.id, originalTitle: originalTitle(story) },
      versions: [...meant, ...others].map(({ slug, titleJa, title, jlptLevel }) => ({
        slug,
        titleJa,
        titlePrimary: title[language],
        jlptLevel,
      })),
    }));
  },

  topic({ topics }, { normalized, japanese }, language, takePage) {
    return takePage(searchTopics(topics, japanese ?? normalized, language), ({ source }) => {
      const texts = source.translations[language] ?? source.translations.en;
      return {
        canonicalPath: vocabularyTopicPath(source.slug),
        title: texts?.title ?? source.nameJa,
        description: texts?.metaDescription ?? '',
      };
    });
  },
};

/** What is too long for a page of its own is no word, and what Chinese readers ask in kanji alone is Chinese. */
const mayBeWord = (text: string, language: PrimaryLanguageCode): boolean =>
  isVocabularyDetailText(text) && hasOnlyJapaneseKanji(text) && (hasKana(text) || !language.startsWith('zh'));

/** The one kana that a text names, or the word that the best hit is, when the text says it and doesn't explain it. */
export async function findDirect(
  sources: WordSources,
  { normalized, japanese, kanaPages }: ParsedSearchQuery,
  best: SearchVocabularyHit | undefined,
): Promise<SearchOverview['direct']> {
  if (kanaPages?.[0]) return { type: 'kana', kana: kanaPages[0] };
  if (!best || best.candidate) return undefined;
  const { written, reading, variantReading = reading } = best;
  const kana = isKanaText(normalized) ? normalized : looseRomajiToHiragana(normalized);
  const forms = await (japanese
    ? findInflected(sources, japanese)
    : findSpoken(sources.dictionary, kana ?? ''));
  const isNamed =
    written === japanese ||
    (kana !== null && soundKeys(variantReading).includes(soundKey(kana))) ||
    forms.some((entry) => entry.written === written);
  return isNamed ? { type: 'vocabulary', text: written } : undefined;
}
