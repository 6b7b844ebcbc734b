/*
 * Checks the quality rules for readings, the question ranges and the source fingerprint against
 * fixed expectations. The cases start from a reading that passes and change one thing, so that an
 * unexpected issue points to that change. Issues are compared as a code followed by the start of
 * the message, which leaves the rest of the wording free to change. The length cases also run the
 * repair and publication filters on the same reading.
 */
import { expect, it } from 'vitest';
import type { JlptLevel } from '../../levels/jlpt-levels';
import {
  type ArticleDraft,
  getArticleGenerationRepairIssues,
  getArticlePublicationIssues,
  getArticleQualityIssues,
} from './article-quality';
import { getArticleQuestionRange } from './question-range';
import { getArticleSourceFingerprint } from './source-fingerprint';

/**
 * Repeating one kanji makes the counted length equal to the argument, and the default translation
 * is short enough to raise no issue.
 */
const segment = (length: number, translationEn = 'A cat.') => ({
  textJa: '猫'.repeat(length),
  translationEn,
});
/** A sound N5 reading of 200 characters, changed in what a case is about. */
const draft = (fields: Partial<ArticleDraft>): ArticleDraft => ({
  jlptLevel: 'N5',
  segments: [segment(80), segment(80), segment(40)],
  ...fields,
});
const items = (...texts: string[]) => texts.map((text) => ({ text }));
/**
 * The length must be a multiple of 50: 150 gives three segments. Segments of 50 stay below the N5
 * segment limit, so they add no issues.
 */
const body = (length: number) => Array.from({ length: length / 50 }, () => segment(50));

const missingTitle = 'empty_content The reading needs both';
const missingText = 'empty_content Every reading segment';

// The base draft has neither title fields nor key vocabulary, so those checks stay silent unless a
// case adds them. Where two issues are expected, their order is part of the expectation.
it.each<[string, Partial<ArticleDraft>, string[]]>([
  ['nothing amiss', { titleJa: '猫', titleEn: 'Cat' }, []],
  ['a title that is known to be missing', { titleJa: null }, [missingTitle]],
  ['two blank titles', { titleJa: ' ', titleEn: '' }, [missingTitle]],
  ['no text at all', { segments: [] }, [missingText, 'body_length 0 characters; preferred 150–250']],
  ['a segment without translation', { segments: [...body(150), { textJa: '猫' }] }, [missingText]],
  [
    'white space, which never counts',
    { segments: [segment(80), { ...segment(80), textJa: ' 猫　\n'.repeat(80) }] },
    [],
  ],
  [
    'rare kanji, one character each',
    { segments: [{ ...segment(0), textJa: '𠮟'.repeat(80) }, segment(80)] },
    [],
  ],
  [
    'a segment too long in both languages',
    { segments: [segment(80), segment(81, 'a'.repeat(721))] },
    ['segment_length Segment 2 is longer', 'translation_length Segment 2 has'],
  ],
  ['a long Japanese title', { titleJa: '猫'.repeat(201) }, ['title_length Shorten']],
  ['a long English title', { titleEn: 'a b'.repeat(151) }, ['title_length Shorten']],
  [
    'words that the reading holds',
    {
      segments: [{ ...segment(150), textJa: `猫犬鳥${'あ'.repeat(77)}` }, segment(70)],
      keyVocabulary: items('猫', ' 犬', '鳥', '猫 ', ''),
    },
    [],
  ],
  ['no core words', { keyVocabulary: [] }, ['vocabulary Choose 3–5 distinct']],
  [
    'words that are the same',
    { keyVocabulary: items('猫', ' 猫', '猫猫') },
    ['vocabulary Choose 3–5 distinct'],
  ],
  [
    'a word that is not there',
    { keyVocabulary: items('猫', '猫猫', '犬') },
    ['vocabulary Choose 3–5 distinct'],
  ],
])('judges a reading with %s', (_name, fields, expected) => {
  const issues = getArticleQualityIssues(draft(fields)).map(({ code, message }) => `${code} ${message}`);
  // Comparing whole arrays also fails on an extra issue. Each expected start goes into a regular
  // expression, so special characters in it would need escaping.
  expect(issues).toEqual(expected.map((start) => expect.stringMatching(`^${start}`)));
});

// The N5 limits from both sides: 150 and 250 are within the preferred range, while 300 is the last
// length before the stronger advice and the repair.
it.each([
  [149, 'preferred', false],
  [150, null, false],
  [250, null, false],
  [251, 'preferred', false],
  [300, 'preferred', false],
  [301, 'exceeds', true],
])('takes %i characters at N5 for: %s', (length, advice, repaired) => {
  // The last segment takes the remainder: 149 becomes 50, 50 and 49, and 301 becomes 50, 50 and
  // 201. A last segment above 80 raises its own warning, hence the filter by code.
  const reading = draft({ segments: [...body(100), segment(length - 100)] });
  const issues = getArticleQualityIssues(reading).filter(({ code }) => code === 'body_length');
  expect(issues.map(({ message }) => /preferred|exceeds/.exec(message)?.[0])).toEqual(advice ? [advice] : []);
  expect(getArticleGenerationRepairIssues(reading)).toEqual(repaired ? issues : []);
  // Holds even at 301 characters: body length asks for a repair there but doesn't block
  // publication.
  expect(getArticlePublicationIssues(reading)).toEqual([]);
});

it('asks few questions about a short reading, and more at harder levels otherwise', () => {
  expect(getArticleQuestionRange('N1', 'short-reading-v1')).toEqual({ min: 2, max: 3 });
  expect(getArticleQuestionRange('N1', null)).toEqual({ min: 5, max: 8 });
  // The cast gets an unknown level past the type checker, to show that it throws instead of
  // yielding a range.
  expect(() => getArticleQuestionRange('N6' as JlptLevel, null)).toThrow('Unknown JLPT level: N6');
});

it('knows a source again by what it says', async () => {
  const source = { originalTitle: 'T', originalText: 'X', format: 'prose' } as const;
  // A fixed digest, so a change to the policy name, the order of the fields or their encoding
  // makes this test fail.
  const fingerprint = '86b782036d7bef2265ff2d81f880bf23455411ef1b08d674327e98f1417c8ea3';
  const abilityBands = ['expert', 'beginner'] as const;
  expect(await getArticleSourceFingerprint({ ...source, abilityBands })).toBe(fingerprint);
  // Sorting the bands must work on a copy and leave the caller's array as it was.
  expect(abilityBands).toEqual(['expert', 'beginner']);
  // Outer white space, a blank source in place of none and another order of the bands make no
  // difference.
  expect(
    await getArticleSourceFingerprint({
      originalTitle: ' T',
      originalText: 'X\n',
      source: ' ',
      abilityBands: ['beginner', 'expert'],
      format: 'prose',
    }),
  ).toBe(fingerprint);
  // The quotation marks and Japanese characters in the title exercise the JSON escaping and the
  // UTF-8 encoding; the dialogue format adds a field of its own.
  expect(
    await getArticleSourceFingerprint({
      ...source,
      originalTitle: '猫の"家"',
      abilityBands: ['beginner'],
      format: 'dialogue',
    }),
  ).toBe('60ba375f979cdafcd318917d6fa8aa07c6a27baeb5671502069b9ae30be24093');
});
