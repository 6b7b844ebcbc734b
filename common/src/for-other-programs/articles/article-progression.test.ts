import { describe, expect, it } from 'vitest';
import type { JlptLevel } from '../../levels/jlpt-levels';
import { type ArticleProgressionDraft, getArticleProgressionIssues } from './article-progression';
import { getDifficultTermIssues } from './difficult-terms';
import { getCoreVocabularyConflicts } from './learning-items';
import { extractQuotedSpeech } from './quoted-speech';
import { getVocabularyLevelIssues, getWordsAboveLevel } from './vocabulary-level';
import { getArticleWordingSimilarity, getSharedBodyPassages } from './wording-overlap';

/** So many different kanji; another place gives others. Those of the rare kind take two units each. */
const kanji = (place: number, length: number) =>
  String.fromCodePoint(...Array.from({ length }, (_, index) => 0x4e00 + place * 500 + index));
const rareKanji = (length: number) =>
  String.fromCodePoint(...Array.from({ length }, (_, index) => 0x20000 + index));

const issuesOf = (draft: Partial<ArticleProgressionDraft>) =>
  getArticleProgressionIssues({ jlptLevel: 'N4', textJa: '', keyVocabulary: [], references: [], ...draft });
const version = (jlptLevel: JlptLevel, textJa: string, ...keyVocabulary: string[]) => ({
  jlptLevel,
  textJa,
  keyVocabulary,
});

describe('wording of two texts', () => {
  const body = kanji(0, 61);
  it.each([
    ['texts that differ in dates and figures', `２０２４年3月、${body}。`, `15日 2小时${body}`, 1],
    ['units that stay when their digits go', `10時${body}`, `5分${body}`, 120 / 122],
    ['a text that is too short to tell', kanji(0, 60), kanji(0, 60), 0],
    ['pairs as often as both have them', 'あい'.repeat(31), `あい${kanji(0, 59)}`, 2 / 121],
    ['characters, not their units', rareKanji(60), rareKanji(60), 0],
  ])('compares %s', (_name, text, other, similarity) => {
    expect(getArticleWordingSimilarity(text, other)).toBeCloseTo(similarity, 10);
  });

  it('joins passages that touch, and shows the longest first', () => {
    const [a, b, c] = [kanji(1, 12), kanji(2, 12), kanji(3, 12)];
    const shared = getSharedBodyPassages(`${c}一${a}${b}`, `${a}二${b}三${c}`);
    expect(shared).toEqual({ coverage: 36 / 37, excessive: false, examples: [a + b, c] });
    expect(getSharedBodyPassages(rareKanji(59), rareKanji(59)).excessive).toBe(false);
    expect(getSharedBodyPassages(rareKanji(60), rareKanji(60)).excessive).toBe(true);
  });
});

describe('versions of one article', () => {
  /** A draft of 200 characters that begins as the other text does. */
  const pair = (shared: number) => ({
    textJa: kanji(1, shared) + kanji(2, 200 - shared),
    other: kanji(1, shared) + kanji(3, 200),
  });
  const overlap = (shared: number) => {
    const { textJa, other } = pair(shared);
    return issuesOf({ textJa, source: other, references: [version('N2', other), version('N4', textJa)] }).map(
      ({ message }) => /^(Wording strongly overlaps N2|This draft retells).* (\d+%)/.exec(message)?.slice(1),
    );
  };

  it.each([
    [69, []],
    [70, [['Wording strongly overlaps N2', '35%']]],
    [99, [['Wording strongly overlaps N2', '50%']]],
    // 57.5 as a real number, a little less as the machine's
    [
      115,
      [
        ['This draft retells', '57%'],
        ['Wording strongly overlaps N2', '57%'],
      ],
    ],
  ])('may share %i of 200 characters: %j', (shared, expected) => {
    expect(overlap(shared)).toEqual(expected);
  });

  it('says what to rewrite', () => {
    const ending = kanji(4, 28);
    const references = [version('N3', `${kanji(5, 80)}、${ending}。`), version('N2', '')];
    expect(issuesOf({ textJa: `${kanji(6, 80)}${ending}`, references })).toEqual([
      {
        code: 'version_similarity',
        severity: 'warning',
        message: `Wording strongly overlaps N3. The closing passage also repeats “${ending}”. Rewrite the affected passages with different sentence organization and narrative delivery, not just synonyms or new boundaries. Preserve facts and qualifications; do not add difficulty merely to lower overlap.`,
        repairSuggested: true,
      },
    ]);
    expect(issuesOf({ textJa: kanji(1, 70), source: kanji(1, 70) })).toEqual([
      expect.objectContaining({
        message: `This draft retells the source almost sentence by sentence: 100% of its normalized body repeats the source; examples: “${kanji(1, 60)}”. Rewrite it in this level's own words; keep at most one direct quotation.`,
      }),
    ]);
  });

  it.each([
    ['5 characters stay', [kanji(4, 5)], kanji(7, 12) + kanji(4, 5) + kanji(8, 12), 1],
    ['6 characters are free', [kanji(4, 6)], kanji(7, 14) + kanji(4, 6) + kanji(8, 14), 0],
    ['40 characters are free', [kanji(4, 40)], kanji(4, 40), 0],
    ['41 characters stay', [kanji(4, 41)], kanji(4, 41), 1],
    ['a passage around a shorter one is free', [kanji(4, 6), `「${kanji(4, 40)}」`], kanji(4, 40), 0],
  ])('protects passages: %s', (_name, protectedPassages, ending, count) => {
    const references = [version('N3', kanji(5, 80) + ending)];
    expect(issuesOf({ textJa: kanji(6, 80) + ending, references, protectedPassages })).toHaveLength(count);
  });

  it('leaves core items to the level that has them', () => {
    const keyVocabulary = ['Ｔシャツ！', '猫', '犬'].map((text) => ({ text }));
    const references = [version('N3', '', 'Tシャツ', '！'), version('N1', '', '犬'), version('N4', '', '猫')];
    expect(issuesOf({ keyVocabulary, references })).toEqual([
      {
        code: 'vocabulary_overlap',
        severity: 'review',
        message:
          'Choose different core learning items: Ｔシャツ！、犬 already belong to other levels. Body wording may repeat. Reselect from this reading before changing prose.',
      },
    ]);
  });

  const core = (
    jlptLevel: JlptLevel,
    displayText: string,
    vocabularyId?: string,
    isKeyVocabulary?: boolean,
  ) => ({
    jlptLevel,
    vocabulary: [{ displayText, vocabularyId, isKeyVocabulary }],
  });
  it.each([
    ['at two levels in any order', [core('N2', '猫'), core('N4', '猫。')], [['猫', 'N4', 'N2']]],
    ['that is ordinary vocabulary at one', [core('N2', '猫'), core('N4', '猫', 'a', false)], []],
    ['in two spellings', [core('N2', '猫'), core('N4', 'ねこ')], []],
    ['in two spellings of one entry', [core('N2', '猫', 'a'), core('N4', 'ねこ', 'a')], [['猫', 'N4', 'N2']]],
    ['by text and entry alike', [core('N2', '猫', 'a'), core('N4', '猫', 'a')], [['猫', 'N4', 'N2']]],
    [
      'by text at more levels than by entry',
      [core('N2', '猫', 'a'), core('N4', '猫', 'a'), core('N5', '猫')],
      [
        ['猫', 'N5', 'N4', 'N2'],
        ['猫', 'N4', 'N2'],
      ],
    ],
  ])('finds a core word %s', (_name, versions, expected) => {
    expect(getCoreVocabularyConflicts(versions).map(({ text, levels }) => [text, ...levels])).toEqual(
      expected,
    );
  });
});

describe('words of one version', () => {
  it('finds the terms of the source that are still there', () => {
    const terms = [
      { term: 'ＤＮＡ鑑定', meaning: 'DNA test' },
      { term: '…', meaning: 'nothing' },
      { term: '裁判', meaning: 'trial' },
      { term: '被告', meaning: 'accused' },
    ];
    expect(getDifficultTermIssues('DNA 鑑定と「裁・判」。', terms).map(({ message }) => message)).toEqual([
      'Express “ＤＮＡ鑑定” (DNA test)、“裁判” (trial) in plain words this level understands instead of the source term.',
    ]);
    expect(getDifficultTermIssues('猫がいる。', terms)).toEqual([]);
  });

  it('calls a word too hard only when the syllabus lists it nowhere lower', () => {
    const words = [
      { text: '概念', levels: ['N3', 'N1'] as const },
      { text: 'にゃあ', levels: [] },
      { text: '猫', levels: ['N5', 'N1'] as const },
    ];
    expect(getWordsAboveLevel('N3', words)).toEqual([]);
    expect(
      getVocabularyLevelIssues('N4', words).map(({ message, repairSuggested }) => [message, repairSuggested]),
    ).toEqual([
      [
        'Prefer core items at this level or below; syllabus evidence places 概念 higher. Check contextual use before selecting replacements; no inferred level is assigned.',
        true,
      ],
      [
        'No syllabus evidence for にゃあ. Review manually; absence from the dictionary does not mean advanced or invalid.',
        undefined,
      ],
    ]);
  });

  it.each([
    ['「彼は『はい』と言った」', ['彼は『はい』と言った']],
    ['“ a ” "b" ‘c’ 『d』「a」', ['a', 'b', 'c', 'd']],
    ['「「一」二」「　」「」"三', ['一']],
  ])('quotes from %s', (text, quotations) => {
    expect(extractQuotedSpeech(text)).toEqual(quotations);
  });
});
