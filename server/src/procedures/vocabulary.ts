import { ORPCError } from '@orpc/server';
import { getAbilityBandForJlpt, isCountedNumberText, isJapaneseEntryText } from '@wendle/common';
import type { DailyWord, LemmaMatch, VocabularyDetail } from '@wendle/common/contract';
import { findArticlesWith } from '../articles/articles-with-word';
import { type Entry, meaningOf, wordReadings } from '../dictionary/entry';
import { lookUp } from '../dictionary/lookup';
import { findInAnyForm, hasOnlyJapaneseKanji } from '../dictionary/named-words';
import { loadOrigins } from '../dictionary/origins';
import { INFLECTED, WORD_PART } from '../dictionary/word-class';
import { describeUnknownWord, describeWord, findRelated, toRelatedWord } from '../dictionary/word-detail';
import { drawWords, wordsOfTheDay } from '../dictionary/word-draws';
import { findExamples } from '../dictionary/word-examples';
import { isExplainedBy, nameAlone, wordAt } from '../dictionary/word-in-text';
import { noteLookup } from '../dictionary/word-notes';
import { findOpposites, findSynonyms } from '../dictionary/word-relations';
import { searchMeanings, toWordHit } from '../dictionary/word-search';
import { readClock } from '../learning/learner-clock';
import { readLevel } from '../learning/learner-level';
import { serverDay } from '../learning/local-day';
import { toWordImage } from '../media/word-pictures';
import { isSavedText, readSavedTexts } from '../words/learner-words';
import { findPeers } from '../words/learning-order';
import { forAnyone, forUsers } from './implement';
import { topics } from './vocabulary-topics';

export const vocabulary = {
  /** Japanese text that is no entry gets a prepared one, with its reading alone. */
  detail: forAnyone.app.vocabulary.detail.handler(async ({ input, context }): Promise<VocabularyDetail> => {
    const { text, language = 'en' } = input;
    const { analyser, dictionary, sentences, wordPictures, database, caller, origin } = context;
    const entry = await findInAnyForm(context, text);
    const isReadable = isJapaneseEntryText(text) || isCountedNumberText(text);
    if (!entry && !(isReadable && hasOnlyJapaneseKanji(text))) throw new ORPCError('NOT_FOUND');
    const described = entry
      ? describeWord(dictionary, entry, language, await findPeers(dictionary, entry))
      : describeUnknownWord(dictionary, text, await analyser.read(text), language);
    const { written } = described;
    const origins = await loadOrigins();
    const expression = [written, ...(entry?.variants ?? [])].find((spelling) => origins.has(spelling));
    return {
      ...described,
      pronunciations: described.pronunciations.map((pronunciation) => {
        const picture = wordPictures.findFor(entry ?? { written, variants: [] }, pronunciation.reading);
        return { ...pronunciation, image: picture ? toWordImage(picture, dictionary, origin) : null };
      }),
      expressionOrigin: (expression && origins.get(expression)?.[language]) ?? null,
      relatedArticles: findArticlesWith(context, written, language).slice(0, 6),
      examples: findExamples({ dictionary, sentences }, written, language),
      requiresAuth: false,
      isBookmarked: await isSavedText(database, caller?.id, written),
    };
  }),

  detailExtras: forAnyone.app.vocabulary.detailExtras.handler(async ({ input, context }) => {
    const { text, reading, language = 'en' } = input;
    const { dictionary } = context;
    const entry = await findInAnyForm(context, text);
    return {
      related: findRelated(
        dictionary,
        entry,
        language,
        entry ? await findPeers(dictionary, entry) : [],
        reading,
      ),
      relatedArticles: findArticlesWith(context, entry?.written ?? text, language).slice(0, 6),
    };
  }),

  examples: forAnyone.app.vocabulary.examples.handler(
    async ({ input: { text, language = 'en', reading }, context }) => {
      const written = (await findInAnyForm(context, text))?.written ?? text;
      // An account would bring no more.
      return {
        examples: findExamples(context, written, language, reading),
        requiresAuth: false,
      };
    },
  ),

  relations: forUsers.app.vocabulary.relations.handler(
    async ({ input: { text, reading, language = 'en' }, context }) => {
      const { dictionary } = context;
      const entry = await findInAnyForm(context, text);
      const [main] = wordReadings(entry);
      const known = (entry && reading && dictionary.readingOf(entry, reading)) || main;
      // 辛い read つらい has those of つらい, and 額 read がく none of the forehead's.
      const meant = known === main ? entry : dictionary.find(known?.written ?? '');
      if (!meant || wordReadings(meant)[0] !== known) return { synonyms: [], antonyms: [] };
      const toWords = (entries: readonly Entry[]) => entries.map((other) => toRelatedWord(other, language));
      return {
        synonyms: toWords(await findSynonyms(dictionary, meant)),
        antonyms: toWords(await findOpposites(dictionary, meant)),
      };
    },
  ),

  lookup: forAnyone.app.vocabulary.lookup.handler(async ({ input, context }) => {
    const { text, surface = text, reading, sentence, start = 0, language = 'en' } = input;
    const tokens = sentence ? await context.analyser.read(sentence) : [];
    if (tokens.some((token) => token.start === start))
      return lookUp(context, { text, reading, context: wordAt(tokens, start, text), language });
    // The 本 of 五本 counts, and is no book.
    const isPart = [text, reading].some((form) => form && form !== surface && surface.endsWith(form));
    const met = surface === text ? {} : { wordClass: isPart ? WORD_PART : INFLECTED };
    const isKnown = isExplainedBy(context.dictionary.meet(text, { ...met, reading })?.entry, text);
    const likelyName = isKnown ? undefined : nameAlone(await context.analyser.read(text));
    // 森さん is a person, and no forest.
    const isLonger = surface !== text && surface.startsWith(text);
    const [first] = isLonger ? await context.analyser.read(surface) : [];
    const name = first?.surface === text ? nameAlone([first]) : undefined;
    return lookUp(context, { text, reading, context: { ...met, name, likelyName }, language });
  }),

  /** A lemma in kana may be several words: the commonest comes first. */
  lemmas: forAnyone.app.vocabulary.lemmas.handler(
    ({ input: { items, limit, language = 'en' }, context: { dictionary } }) =>
      items.map(({ lemma, reading }) => {
        const main = dictionary.meet(lemma, { reading });
        const others = dictionary.findByReading(lemma).flatMap((entry) => {
          const known = reading ? dictionary.readingOf(entry, reading) : entry.readings[0];
          return known && entry !== main?.entry ? { entry, known } : [];
        });
        return [...(main ? [main] : []), ...others].slice(0, limit).map(({ entry, known }): LemmaMatch => {
          const meaning = meaningOf(known, language);
          return {
            written: entry.written,
            reading: known.reading,
            definitionEn: meaning.text,
            ...(meaning.language !== language && { definitionLanguage: meaning.language }),
          };
        });
      }),
  ),

  recordLookup: forUsers.app.vocabulary.recordLookup.handler(
    async ({ input, context: { database, caller } }) => {
      await noteLookup(database, caller.id, input.text);
      return {};
    },
  ),

  recentLookups: forUsers.app.vocabulary.recentLookups.handler(
    async ({ input: { limit, language = 'en' }, context: { database, dictionary, caller } }) => {
      const rows = await database
        .selectFrom('lookup')
        .select('text')
        .where('userId', '=', caller.id)
        .orderBy('lookedUpAt', 'desc')
        .limit(limit)
        .execute();
      return { items: rows.map(({ text }) => toWordHit(dictionary.find(text) ?? text, language)) };
    },
  ),

  searchMeaning: forAnyone.app.vocabulary.searchMeaning.handler(
    ({ input: { q, page, limit, language = 'en' }, context: { dictionary } }) => {
      const found = searchMeanings(dictionary, q, language);
      return {
        items: found.slice((page - 1) * limit, page * limit).map((entry) => toWordHit(entry, language, q)),
        page,
        totalPages: Math.ceil(found.length / limit),
      };
    },
  ),

  /**
   * Words of the learner's level; whoever has none may have just begun. The first three stay for the day, and the
   * others change whenever he asks for other words.
   */
  daily: forAnyone.app.vocabulary.daily.handler(async ({ input: { language = 'en' }, context }) => {
    const { database, dictionary, caller } = context;
    const learnerLevel = caller ? await readLevel(database, caller.id, 'N5') : 'N5';
    const isOfLevel = ({ level }: Entry) => level === learnerLevel;
    const day = caller ? (await readClock(database, caller.id)).today : serverDay();
    const ofTheDay = wordsOfTheDay(dictionary, day, isOfLevel);
    const drawn = drawWords(dictionary, 3, (entry) => isOfLevel(entry) && !ofTheDay.includes(entry));
    const entries = [...ofTheDay, ...drawn];
    const texts = entries.map(({ written }) => written);
    const saved = await readSavedTexts(database, caller?.id, texts);
    return {
      items: entries.map(({ id, written, readings: [main], level }): DailyWord => {
        const definition = meaningOf(main, language).text;
        return {
          id,
          written,
          reading: main.reading,
          definitionEn: definition,
          isBookmarked: saved.has(written),
          ...(level && { jlptLevel: level }),
        };
      }),
    };
  }),

  random: forAnyone.app.vocabulary.random.handler(
    ({ input: { abilityBand, jlptLevel, limit, language = 'en' }, context: { dictionary } }) =>
      drawWords(
        dictionary,
        limit,
        ({ level }) =>
          level !== null &&
          (!jlptLevel || level === jlptLevel) &&
          (!abilityBand || getAbilityBandForJlpt(level) === abilityBand),
      ).map(({ id, written, readings: [main] }) => ({
        id,
        written,
        reading: main.reading,
        definitionEn: meaningOf(main, language).text,
        audioUrl: null,
      })),
  ),

  images: {
    forWords: forAnyone.app.vocabulary.images.forWords.handler(
      ({ input: { words }, context: { dictionary, wordPictures, origin } }) =>
        words.flatMap(({ text, reading }) => {
          const picture = wordPictures.find(text, reading);
          if (!picture) return [];
          return { text, reading: picture.reading, image: toWordImage(picture, dictionary, origin) };
        }),
    ),
  },

  topics,
};
