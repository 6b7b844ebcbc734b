/*
 * Pins down the topic code on small inputs: classes of words and levels, the faults reported for a
 * source file, the indexing rules, text units and the seeded exercises. The source file and
 * indexing tests each start from a sound value and change parts of it, so the issues listed come
 * from those changes alone.
 */
import { describe, expect, it } from 'vitest';
import { vocabularyTopicSourceFileSchema } from '../schemas/vocabulary-topics';
import { seededRandom, seededShuffle } from './seeded-random';
import { buildVocabularyTopicExercises } from './topic-exercises';
import {
  type TopicIndexingFacts,
  vocabularyTopicIndexingIssues,
  vocabularyTopicTextUnits,
} from './topic-quality';
import { vocabularyTopicBandForLevel, vocabularyTopicPartOfSpeech } from './vocabulary-topics';

// The expected classes require num not to pass for n, and verb/noun to go by the class named
// first.
it.each([
  ['Noun; suru verb', 'noun'],
  ['n.', 'noun'],
  ['num', 'other'],
  ['verb/noun', 'verb'],
  ['v5r, vs', 'other'],
  ['na-adj', 'adjective'],
  ['adj-i', 'adjective'],
  ['i-adjective (keiyoushi)', 'adjective'],
  [undefined, 'other'],
])('%s is of the class %s', (text, expected) => {
  expect(vocabularyTopicPartOfSpeech(text)).toBe(expected);
});

// Levels are matched with their case: a lower-case n5 lands in the same band as no level at all.
it.each([
  ['N5', 'n5'],
  ['n5', 'beyond'],
  [null, 'beyond'],
])('the level %s stands in the band %s', (level, band) => {
  expect(vocabularyTopicBandForLevel(level)).toBe(band);
});

describe('a source file', () => {
  const sentence = { ja: '水です。', translation: { en: 'It is water.' } };
  const word = { text: '水', reading: 'みず', subtopic: 'drinks', gloss: { en: 'water' }, example: sentence };
  const page = {
    ...{ name: 'Food', title: 'Food', seoTitle: 'Food', metaDescription: 'Food', directAnswer: 'Food.' },
    ...{ intro: ['Food.'], howToLearn: [{ title: 'Eat', body: 'Eat.' }], patterns: [], dialogue: null },
    ...{ confusables: [], classroom: [], subtopicLabels: { drinks: 'Drinks' } },
  };
  const file = {
    ...{ slug: ' food ', group: 'food', nameJa: '食べ物', nameReading: 'たべもの', sortOrder: 1 },
    subtopics: [{ key: 'drinks', labelJa: '飲み物' }],
    practice: { worksheet: [], sentenceBuilder: [] },
    words: [word],
    translations: { en: page },
  };
  // The changes replace whole top-level fields, so a new translations object also removes the
  // English page unless it repeats it. A sound file gives an empty list.
  const issuesOf = (changes: object) =>
    vocabularyTopicSourceFileSchema
      .safeParse({ ...file, ...changes })
      .error?.issues.map(({ path, message }) => [path.join('.'), message]) ?? [];

  it('that is whole passes', () => {
    // The slug goes in with spaces around it and no kind is given, so parsing has to trim the one
    // and fill in the other.
    expect(vocabularyTopicSourceFileSchema.parse(file)).toMatchObject({ slug: 'food', kind: 'topic' });
  });

  it.each([
    [{ translations: { fr: page } }, [['translations', 'English is required']]],
    [
      { words: [word, word, { ...word, subtopic: 'fruit' }] },
      [
        ['words.1.text', 'Duplicate word "水"'],
        ['words.2.subtopic', 'Unknown subtopic "fruit"'],
        ['words.2.text', 'Duplicate word "水"'],
      ],
    ],
    [
      { translations: { en: page, ko: { ...page, subtopicLabels: {} } } },
      [['translations.ko.subtopicLabels.drinks', 'Missing subtopic label']],
    ],
  ])('names every fault of %j', (changes, issues) => {
    // The order counts as well: for the third word the unknown subtopic comes before the
    // duplicate. The first 水 is not reported, only its repeats.
    expect(issuesOf(changes)).toEqual(issues);
  });

  it.each(['a', 'Food', 'a--b', '-ab', 'ab-'])('refuses the slug %s', (slug) => {
    // Exactly one issue is expected, so a bad slug must not be reported twice.
    expect(issuesOf({ slug })).toHaveLength(1);
  });
});

it('tells all at once why a page is not for search engines', () => {
  // A page that passes every rule. Its example coverage of 0.9 shows that some examples may lack a
  // translation.
  const facts: TopicIndexingFacts = {
    ...{ status: 'published', locale: 'ko', reviewedAt: '2026-01-01', introCount: 1, howToLearnCount: 1 },
    ...{ patternCount: 3, dialogueLineCount: 4, confusableCount: 2, wordCount: 15 },
    ...{ coreGlossCoverage: 1, exampleTranslationCoverage: 0.9 },
  };
  expect(vocabularyTopicIndexingIssues(facts)).toEqual([]);
  // Three facts are spoiled together, and the issues must come in the order of the rule table, not
  // stop at the first.
  expect(
    vocabularyTopicIndexingIssues({ ...facts, status: 'noindex', locale: 'de', coreGlossCoverage: 0.99 }),
  ).toEqual(['not_published', 'locale_not_open', 'core_glosses_missing']);
});

// The curly apostrophe keeps don’t one word, and 24 adds nothing to the three characters of カード.
it.each([
  ['don’t panic', 2],
  ['交通機関', 4],
  ['カード 24', 3],
])('counts the text units of %s', (text, units) => {
  expect(vocabularyTopicTextUnits(text)).toBe(units);
});

it('draws the same numbers for the same seed', () => {
  // FNV-1a and mulberry32, worked out apart.
  const random = seededRandom('');
  // Exact values catch a change to the algorithm that would still be repeatable but would reorder
  // exercises for seeds already in use. An empty seed skips the hashing loop, so these numbers
  // cover the starting state and the generator.
  expect([random(), random()]).toEqual([0.6112444521859288, 0.4935242917854339]);
  expect(seededShuffle(['a', 'b', 'c', 'd'], 'x')).toEqual(seededShuffle(['a', 'b', 'c', 'd'], 'x'));
});

it('builds exercises whose answers fit', () => {
  const word = (text: string, meaning: string, ja?: string) => ({
    ...{ text, reading: 'よみ', meaning, core: false },
    ...(ja && { example: { ja } }),
  });
  // 水 and 火 share a meaning, which puts the matching answers to the test. The example of 火
  // contains it twice and can't become a blank, and パン has neither an example nor kanji.
  const words = [word('水', 'same', '水を飲む。'), word('火', 'same', '火と火。'), word('パン', 'bread')];
  const { matching, fillBlanks, readingToKanji, writing } = buildVocabularyTopicExercises(words, {
    seed: 'food',
    writing: ['氷', '水'],
  });
  // Looks each meaning up through its answer, so the check holds for any shuffled order.
  expect(matching.answers.map((place) => matching.meanings[place])).toEqual(['same', 'same', 'bread']);
  // Without this, both words meaning "same" could point at one place and still pass the check
  // above.
  expect(new Set(matching.answers).size).toBe(3);
  expect(fillBlanks).toEqual({ items: [{ before: '', after: 'を飲む。', answer: '水' }], bank: ['水'] });
  // Sorted because the order of the questions depends on the seed.
  expect(readingToKanji.map(({ answer }) => answer).sort()).toEqual(['水', '火']);
  // 氷 is left out since no word of the topic contains that kanji.
  expect(writing).toEqual(['水']);
});
