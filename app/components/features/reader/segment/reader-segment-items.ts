/*
 * Turns an article and the reader's saved words into the rows that the list draws. Saved words are
 * narrowed twice, first to a key for the article and then to one for each segment, so a newly
 * saved word disturbs only the segments that contain it. The cache compares each new record with
 * the last one of the same id and hands back the old one if they match.
 */
import type { ArticleDetail, ArticleSegment, Token } from '@wendle/common/contract';
import type { Tone } from '@/components/shared/theme/tone';
import { tokenizeSegment } from '../text/reader-tokens';
import { segmentText } from '../text/segment-text';
import { normalizeSavedText, savedWordsKey } from '../word/saved-words';
import type { ReaderSegmentItem, ReaderSegmentsCache, SegmentSpeaker } from './reader-segments-cache';

/** In the order in which the speakers are listed. */
const SPEAKER_TONES: readonly Tone[] = ['brand', 'info', 'success', 'accent', 'warning'];

/** The saved words that occur in an article, one a line. */
export function articleSavedKey({ segments }: ArticleDetail, savedWords: ReadonlySet<string>): string {
  if (savedWords.size === 0) return '';
  return savedWordsKey(
    segments.map(segmentText).join('\n'),
    savedWords,
    segments.flatMap(({ tokens }) => lemmasOf(tokens)),
  );
}

/** The rows of an article. Blank segments have none. */
export function readerSegmentItems(
  { segments, keyVocabulary, dialogue }: ArticleDetail,
  articleKey: string,
  cache: ReaderSegmentsCache,
): ReaderSegmentItem[] {
  // Only words already found in the article are looked for in its segments.
  const savedInArticle = linesOf(articleKey);
  const keyWords = new Set(keyVocabulary.map(({ displayText }) => displayText));
  const speakers = dialogue?.speakers ?? [];

  return segments
    .map((segment, index) => {
      const { id, tokens: stored, translationEn: translation } = segment;
      const text = segmentText(segment);
      const savedKey = savedWordsKey(text, savedInArticle, lemmasOf(stored));
      // The closure runs when the tokens are first read, and not at all if the cache still holds
      // tokens made of the same inputs.
      const tokens = cache.tokensFor(id, { stored, vocabulary: keyVocabulary, text, savedKey }, () => {
        const saved = linesOf(savedKey);
        // Key words are marked from the whole article's list, but only those assigned to this
        // segment count as terms of its text.
        const ownKeyWords = keyVocabulary.filter(({ segmentId }) => segmentId === id);
        return tokenizeSegment(text, stored, {
          keyWords,
          terms: [...ownKeyWords.map(({ displayText }) => displayText), ...saved],
          savedWords: new Set(saved.map(normalizeSavedText)),
        });
      });
      // The previous segment is taken before blank ones are filtered out, so a blank one in
      // between counts as well.
      const speaker = speakerOf(segment, segments[index - 1], speakers);
      return cache.segment({
        id,
        text,
        translation,
        speaker,
        hasAudio: hasAudio(segment),
        // A getter, so that a row seen for the first time is recorded without splitting its text.
        // Spreading the record would read it.
        get tokens() {
          return tokens();
        },
      });
    })
    .filter(({ text }) => text.trim() !== '');
}

function speakerOf(
  { speakerKey }: ArticleSegment,
  previous: ArticleSegment | undefined,
  speakers: readonly { key: string; nameJa: string }[],
): SegmentSpeaker | null {
  // An unlisted key gives -1, at which no speaker is found, so the line counts as prose. Position
  // 6 gives 6 % 5 = 1, hence 'info', on the start side.
  const position = speakers.findIndex(({ key }) => key === speakerKey);
  const speaker = speakers[position];
  if (!speaker) return null;
  return {
    name: speaker.nameJa,
    tone: SPEAKER_TONES[position % SPEAKER_TONES.length] ?? 'brand',
    side: position % 2 === 0 ? 'start' : 'end',
    showName: previous?.speakerKey !== speakerKey,
  };
}

const hasAudio = ({ audioUrl, audioChunks }: ArticleSegment): boolean =>
  Boolean(audioUrl?.trim()) || audioChunks.length > 0;

/**
 * Tokens without a lemma add nothing.
 */
const lemmasOf = (tokens: readonly Token[] | undefined): string[] =>
  (tokens ?? []).flatMap(({ lemma }) => lemma ?? []);

/**
 * Splitting an empty key would give one empty word instead of none.
 */
const linesOf = (key: string): string[] => (key === '' ? [] : key.split('\n'));
