/*
 * Checks the rules for vocabulary text one by one: labels for parts of speech and their
 * translations, which texts may open a page, how definitions are cut, and how example sentences
 * are merged, filtered by reading and matched to a word.
 */
import { describe, expect, it } from 'vitest';
import { splitDefinitionLines } from './definition-lines';
import { jmdictPartOfSpeechLabel } from './jmdict-parts-of-speech';
import { localizedPartOfSpeechLabel } from './part-of-speech-labels';
import { isVocabularyDetailText, isVocabularyEntryText } from './vocabulary-entries';
import { deduplicateVocabularyExamples, examplesForReading, exampleUsesTarget } from './vocabulary-examples';

describe('parts of speech', () => {
  // "v5k" has no label of its own and gets that of its family, "v5". "n" and "n-adv" share a
  // label, which is given once, and "vt" adds none.
  it.each([
    ['v5k vt', 'godan verb'],
    ['vs-i', 'suru verb'],
    ['n n-adv vs', 'noun, suru verb'],
    ['vk v4r', 'kuru verb, verb'],
    ['vt uk constructor', null],
  ])('%s is %s', (tags, label) => {
    expect(jmdictPartOfSpeechLabel(tags.split(' '))).toBe(label);
  });

  it.each([
    ['godan verb, suru verb', 'zh', '五段动词、サ变动词'],
    ['noun/suru verb', 'zh-Hant', '名詞／サ變動詞'],
    ['noun/suru verb', 'ko', '명사 / 사변 동사'],
    ['Noun', 'fr', 'nom'],
    ['noun, ateji', 'zh', 'noun, ateji'],
    ['noun,', 'es', 'noun,'],
    ['constructor', 'zh', 'constructor'],
    ['noun', 'en', 'noun'],
    ['noun', 'de', 'noun'],
  ])('%s in %s is %s', (label, locale, expected) => {
    expect(localizedPartOfSpeechLabel(label, locale)).toBe(expected);
  });
});

describe('vocabulary entries', () => {
  it('explains counted numbers without calling them entries', () => {
    expect([isVocabularyEntryText('3人'), isVocabularyDetailText('3人')]).toEqual([false, true]);
    // This character takes two UTF-16 units, so the text has a length of 32 but only 16 code
    // points, which are what the limit counts.
    expect(isVocabularyDetailText('𠮟'.repeat(16))).toBe(true);
    expect(isVocabularyDetailText('か'.repeat(17))).toBe(false);
  });

  it('cuts definitions at semicolons outside brackets', () => {
    expect(
      splitDefinitionLines(['to eat; to live on (rice; bread)', '吃；食用；', 'a (b; c', 'see 1); 2', ';']),
    ).toEqual(['to eat', 'to live on (rice; bread)', '吃', '食用', 'a (b; c', 'see 1)', '2']);
  });
});

describe('example sentences', () => {
  it('keeps the first of equal ones and fills its blank translations', () => {
    const first = { textJa: '猫が いる。', translation: { en: ' ', ko: '고양이가 있다.' } };
    const later = {
      textJa: '猫が\u3000いる。',
      translation: { en: 'There is a cat.', ko: '다른 말', fr: '' },
    };
    const other = { textJa: '犬がいる。', translation: {} };
    // The spaces don't count, so the third sentence merges into the first. It gives its English
    // but not its Korean, which is already there, nor its blank French. The sentence made of a
    // space has no key and is dropped.
    expect(deduplicateVocabularyExamples([first, other, later, { textJa: ' ', translation: {} }])).toEqual([
      { textJa: '猫が いる。', translation: { en: 'There is a cat.', ko: '고양이가 있다.' } },
      other,
    ]);
    // Filling makes a copy and leaves the caller's example as it was.
    expect(first.translation.en).toBe(' ');
  });

  it('shows those of one reading', () => {
    const examples = [{ reading: 'ニ' }, { reading: 'じ' }, {}];
    // Katakana and hiragana count as the same reading. The example without a reading depends on
    // the flag alone.
    expect(examplesForReading(examples, 'に', false)).toEqual([{ reading: 'ニ' }]);
    expect(examplesForReading(examples, '', false)).toEqual([]);
    expect(examplesForReading(examples, null, true)).toEqual([{}]);
  });

  // "食べる" is found by its stem "食". "むずかしい" has no kanji, so only its last character is dropped;
  // "かう" is too short for that, or "か" would match "かばん".
  it.each([
    ['パンを食べた。', '食べる', true],
    ['友だちが来る。', '勉強', false],
    ['ゆっくり 歩く。', 'ゆっくり', true],
    ['とてもむずかしかった。', 'むずかしい', true],
    ['本を読む。', '', true],
    ['かばんがある。', 'かう', false],
  ])('%s shows %s: %s', (text, target, expected) => {
    expect(exampleUsesTarget(text, target)).toBe(expected);
  });
});
