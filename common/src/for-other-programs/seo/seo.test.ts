/*
 * Checks which vocabulary pages, article pages and article listings count as indexable, and in
 * which locales. The cases start from one complete entry and spoil a single signal at a time, so a
 * failing case points to the rule that broke. Results are compared as ordered arrays, which makes
 * the order of the returned locales part of the contract. The fixtures are shared between cases
 * and are spread into new objects, not changed.
 */
import { describe, expect, it } from 'vitest';
import {
  getArticleSeoLocaleGaps,
  getIndexableArticleLocales,
  getLocalizedArticleLocales,
} from './indexable-articles';
import {
  getIndexableVocabularyLocales,
  type IndexableVocabularyEntry,
  isVariantDefinition,
} from './indexable-vocabulary';
import { getIndexableArticleListingLocales } from './listing-coverage';
import { getVocabularySeoTier } from './vocabulary-tiers';

// The first failing rule decides: nine examples do not lift a page without pronunciation above
// thin. Two examples give ready, since featured needs three, and one related article makes up for
// missing metadata.
it.each([
  [{ hasPronunciation: false, exampleCount: 9 }, 'thin'],
  [{ exampleCount: 0 }, 'basic'],
  [{ exampleCount: 2 }, 'ready'],
  [{ hasMetadata: false }, 'ready'],
  [{ hasMetadata: false, relatedArticleCount: 1 }, 'featured'],
  [{}, 'featured'],
])('grades a page with %j as %s', (signals, tier) => {
  // Three examples are exactly the minimum for featured, so taking away one is enough to lose that
  // tier.
  const rich = {
    hasPronunciation: true,
    hasDefinition: true,
    exampleCount: 3,
    hasMetadata: true,
    relatedArticleCount: 0,
  };
  expect(getVocabularySeoTier({ ...rich, ...signals })).toBe(tier);
});

// The match ignores case and leading space and also works inside brackets. It needs the whole word
// "see", so "seed" fails, and "variant" needs its "of".
it.each([
  ['  Variant of 猫', true],
  ['cat (variant of 猫)', true],
  ['See 猫', true],
  ['seed', false],
  ['a variant', false],
  [undefined, false],
])('%s points to another entry: %s', (definition, expected) => {
  expect(isVariantDefinition(definition)).toBe(expected);
});

describe('vocabulary pages', () => {
  // The French text can be replaced alone, so that a case can blank one locale and leave English
  // whole.
  const example = (textJa: string, fr = 'phrase') => ({ textJa, translation: { en: 'sentence', fr } });
  // French stands only in the second pronunciation, which is not the default. A word may use it;
  // the kanji cases show that a kanji may not.
  const word: IndexableVocabularyEntry = {
    source: 'jlpt_library',
    entryType: 'word',
    jlptLevel: 'N3',
    text: '猫',
    pronunciations: [
      { isDefault: true, definitions: { en: ['cat'] } },
      { isDefault: false, definitions: { en: ['cat'], fr: ['chat'] } },
    ],
    examples: [example('猫がいる。'), example('猫を見る。'), example('猫と遊ぶ。')],
  };
  // Keeps the three examples of the word, but a case below empties them and the kanji still passes
  // in English.
  const kanji: IndexableVocabularyEntry = {
    ...word,
    entryType: 'kanji',
    jlptLevel: 'N4',
    libraryWordCount: 3,
  };
  // The English definition points to another entry. That closes French too, although its own
  // definition is a normal one.
  const variant = [{ isDefault: true, definitions: { en: ['see 猫'], fr: ['chat'] } }];

  // The sentence told twice differs only by a space and counts once, which leaves two sentences
  // and not three. One blank French translation among four examples costs the entry French, even
  // though the other three are complete.
  it.each<[string, IndexableVocabularyEntry, string[]]>([
    ['a full word', word, ['fr', 'en']],
    ['a word from elsewhere', { ...word, source: 'dictionary' }, []],
    ['a word without a level', { ...word, jlptLevel: null }, []],
    ['a variant', { ...word, pronunciations: variant }, []],
    [
      'a sentence told twice',
      { ...word, examples: [example('猫がいる。'), example('猫が いる。'), example('猫を見る。')] },
      [],
    ],
    ['a missing translation', { ...word, examples: [...word.examples, example('猫だ。', ' ')] }, ['en']],
    ['a kanji, by its default reading alone', { ...kanji, examples: [] }, ['en']],
    ['a kanji of few words', { ...kanji, libraryWordCount: undefined }, []],
    ['a hard kanji', { ...kanji, jlptLevel: 'N3' }, []],
    ['a kanji without a default reading', { ...kanji, pronunciations: word.pronunciations.slice(1) }, []],
  ])('%s', (_, entry, locales) => {
    const allowed = ['en', 'fr'];
    // The locales come back in the order asked for, French before English. Korean is asked for but
    // is not in the allowed lists.
    expect(getIndexableVocabularyLocales(entry, ['fr', 'ko', 'en'], allowed, allowed)).toEqual(locales);
    // Without the two allowed lists nothing is indexable, not even the full word.
    expect(getIndexableVocabularyLocales(entry, ['fr', 'en'])).toEqual([]);
  });
});

describe('article pages', () => {
  const exercise = (type: string, texts: Record<string, unknown>) => ({
    type,
    prompt: texts,
    options: [{ text: texts }],
  });
  // The number under zh is no text, so it must count as a missing title. Spanish has a title and
  // nothing else, and the advanced question has no text in any language.
  const article = {
    title: { ja: '猫', en: 'Cat', ko: '고양이', es: 'Gato', zh: 5 },
    description: { en: 'A cat.', ko: '고양이.' } as Record<string, string>,
    exercises: [exercise('multiple_choice', { en: 'Who?', ko: '누구?' }), exercise('advanced_intent', {})],
  };

  it('are indexable where everything but advanced questions is translated', () => {
    const locales = ['ko', 'ja', 'es', 'en'] as const;
    // English passes without being among the body locales, while Japanese fails despite its title
    // and body, because it has no description.
    expect(getIndexableArticleLocales({ ...article, bodyLocales: ['ja', 'ko'] }, locales)).toEqual([
      'ko',
      'en',
    ]);
    expect(getIndexableArticleLocales({ ...article, bodyLocales: [] }, locales)).toEqual(['en']);
    // This check asks for less: Spanish passes without a translated quiz, and a null description
    // demands nothing of any locale.
    expect(getLocalizedArticleLocales({ ...article, description: null }, locales)).toEqual([...locales]);
  });

  it('say what each other locale lacks', () => {
    // Spanish lacks the second segment, and a body with a gap counts as missing.
    const segments = [
      { text: { ko: '고양이', es: 'Gato', fr: 'Chat' } },
      { text: { ko: '개', fr: 'Chien' } },
    ];
    const all = { ...article, segments };
    // Korean is complete and therefore left out. English and Japanese are not reported either,
    // though no segment has a text for them.
    expect(getArticleSeoLocaleGaps(all)).toEqual([
      { locale: 'zh', missing: ['title', 'description', 'body', 'quiz'] },
      { locale: 'zh-Hant', missing: ['title', 'description', 'body', 'quiz'] },
      { locale: 'fr', missing: ['title', 'description', 'quiz'] },
      { locale: 'es', missing: ['description', 'body', 'quiz'] },
    ]);
    const plain = { segments, exercises: [] };
    // With titlesPending a missing title is not reported while the Japanese one exists. French and
    // Korean have both segments and drop out.
    expect(getArticleSeoLocaleGaps({ ...plain, title: { ja: '猫' } }, { titlesPending: true })).toEqual(
      ['zh', 'zh-Hant', 'es'].map((locale) => ({ locale, missing: ['body'] })),
    );
    // Here there is no Japanese title, and the same option no longer shortens the list: five
    // locales have gaps instead of three.
    expect(
      getArticleSeoLocaleGaps({ ...plain, title: { fr: 'Chat' } }, { titlesPending: true }),
    ).toHaveLength(5);
  });
});

// The limit itself is enough: 16 of 20 is 0.8 and passes, 15 of 20 is 0.75 and fails.
it.each([
  [16, ['ko']],
  [15, []],
])('a listing of 20 articles with %i Korean ones is indexable in %j', (korean, locales) => {
  // French has 9 of 10 in n5 but none in n4. The groups are added up before dividing, so its share
  // is 9 of 20, or 0.45.
  const coverage = {
    n5: { total: 10, localized: { ko: 10, fr: 9 } },
    n4: { total: 10, localized: { ko: korean - 10 } },
    n3: { total: 0 },
  };
  // The group n2 is not in the coverage and adds nothing to either sum.
  expect(getIndexableArticleListingLocales(coverage, ['n5', 'n4', 'n2'], ['fr', 'ko'])).toEqual(locales);
  // An empty group and an unknown one give a total of zero, which returns no locale before any
  // division.
  expect(getIndexableArticleListingLocales(coverage, ['n3', 'n2'], ['ko'])).toEqual([]);
});
