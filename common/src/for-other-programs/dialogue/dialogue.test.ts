/*
 * Covers dialogue articles from end to end: giving voices to a cast, validating the cast, reading
 * speakers from pasted text, writing a script and reporting faulty lines. The voice cases use the
 * real catalogue, so a change to its order, ages or genders can change the expected names. Casts
 * are built from named parts, with keys numbered by position, so that a stored speaker can be
 * matched to a planned one.
 */
import { describe, expect, it } from 'vitest';
import { outcome, Refused } from '../../testing/outcome';
import { dialogueSpeakersSchema } from '../schemas/dialogue';
import { getDialogueQualityIssues, hasDialogueSelfNarration } from './dialogue-quality';
import { formatDialogueScript, isSpokenTextMatch, parseDialogueSource } from './dialogue-script';
import { assignDialogueVoices, getDialogueVoice } from './dialogue-voices';

type Part = 'girl' | 'boy' | 'young man' | 'woman' | 'man' | 'old woman';
const PARTS = {
  girl: { gender: 'female', age: 'child' },
  boy: { gender: 'male', age: 'child' },
  'young man': { gender: 'male', age: 'youth' },
  woman: { gender: 'female', age: 'adult' },
  man: { gender: 'male', age: 'adult' },
  'old woman': { gender: 'female', age: 'senior' },
} as const;
/**
 * The key doubles as both names, so a different name in a result must have come from a stored
 * speaker.
 */
const speaker = (part: Part, key: string) => ({ key, nameZh: key, nameEn: key, ...PARTS[part] });
const castOf = (...parts: Part[]) => parts.map((part, index) => speaker(part, `s${index}`));
/**
 * Turns voice ids into names to make the tables readable; an id that casts cannot have gives
 * undefined.
 */
const voiceNames = (cast: readonly { readonly voiceId: string }[]) =>
  cast.map(({ voiceId }) => getDialogueVoice(voiceId)?.name);

describe('the voices of a cast', () => {
  // A free voice is preferred, and once all fitting ones are used the first is taken again, as for
  // the third man. The second girl repeats アオイ instead of getting a grown-up's voice, because
  // children's voices are the only candidates where the gender has them.
  it.each<[Part[], string[]]>([
    [
      ['woman', 'woman', 'woman', 'woman'],
      ['Hana', 'Bonnie', 'Minimi', 'Poppy'],
    ],
    [
      ['man', 'woman'],
      ['Ken', 'Hana'],
    ],
    [
      ['man', 'man', 'man'],
      ['Ken', 'Yusuke', 'Ken'],
    ],
    [['old woman'], ['Hana']],
    [['young man'], ['Ken']],
    [
      ['girl', 'girl', 'boy'],
      ['アオイ', 'アオイ', 'リリー'],
    ],
  ])('of %j are %j', (parts, names) => {
    expect(voiceNames(assignDialogueVoices(castOf(...parts)))).toEqual(names);
  });

  it('stay with those who have one, also where two share it', () => {
    const [hana, bonnie] = assignDialogueVoices(castOf('woman', 'woman')).map(({ voiceId }) => voiceId);
    const voiceId = hana ?? '';
    // The key s1 appears twice and the later entry wins, so s1 has Hana's voice. The speaker
    // called gone is not in the new cast, so Bonnie's voice counts as free and goes to s0, the
    // only one without a stored voice.
    const existing = [
      { ...speaker('woman', 's1'), voiceId: bonnie ?? '' },
      { ...speaker('woman', 's1'), nameEn: 'Mika', voiceId },
      { ...speaker('woman', 's2'), voiceId },
      { ...speaker('woman', 'gone'), voiceId: bonnie ?? '' },
    ];
    const cast = assignDialogueVoices(castOf('woman', 'woman', 'woman'), existing);
    expect(voiceNames(cast)).toEqual(['Bonnie', 'Hana', 'Hana']);
    // Stored fields are spread over the planned ones, so the stored name replaces the planned s1.
    expect(cast[1]?.nameEn).toBe('Mika');
  });

  it('are those that can take a part', () => {
    // The gender comes from the catalogue entry and not from the wording of the id.
    expect(getDialogueVoice('ja_female_bv523_uranus_bigtts')).toMatchObject({
      gender: 'male',
      retired: false,
    });
    expect(getDialogueVoice('multi_male_wanqudashu_moon_bigtts')).toBeNull();
  });

  // Assignment itself sets no limit on distinct voices: four women get four, and it is the schema
  // that refuses them.
  const women = assignDialogueVoices(castOf('woman', 'woman', 'woman', 'woman'));
  // Only the voice is made the same; the keys stay distinct, so this cast passes at exactly four
  // speakers.
  const shared = women.map((member) => ({ ...member, voiceId: women[0]?.voiceId ?? '' }));
  it.each([
    ['nobody', [], []],
    ['four people with one voice', shared, shared],
    ['four voices', women, new Refused({ '': [expect.stringMatching('^Use at most 3 different voices')] })],
    ['five people', [...shared, ...shared], new Refused({ '': ['A dialogue can have at most 4 speakers.'] })],
    ['one key twice', [shared[0], shared[0]], new Refused({ '': ['Speaker keys must be unique.'] })],
  ])('are checked with the cast: %s', (_name, cast, expected) => {
    expect(outcome(dialogueSpeakersSchema, cast)).toEqual(expected);
  });
});

// The first row drops asterisks, blank lines and spaces around names, and takes both colons. In
// the second, no line has both a name and spoken words, yet all four count as content. The last
// two set the limit at twelve characters, counted as code points: 𠮷 is one, although it takes two
// UTF-16 units. A comma cannot be part of a name.
it.each([
  ['**田中**：こんにちは\r\n\r\n 田中 : はい\n佐藤：やあ', { 田中: 2, 佐藤: 1 }, 3],
  ['：こんにちは\n田中：\n田中：　\n***：はい', {}, 4],
  ['一二三四五六七八九十一二：はい\n一二三四五六七八九十一二三：はい', { 一二三四五六七八九十一二: 1 }, 2],
  ['𠮷野家の𠮷野𠮷野さんたち：はい\n田中，佐藤：はい', { 𠮷野家の𠮷野𠮷野さんたち: 1 }, 2],
])('reads who speaks in %j', (text, lineCounts, contentLineCount) => {
  // Object.entries keeps the order in which these keys were written, which must be the order of
  // each speaker's first line.
  const speakers = Object.entries(lineCounts).map(([name, lineCount]) => ({ name, lineCount }));
  const dialogueLineCount = speakers.reduce((sum, { lineCount }) => sum + lineCount, 0);
  expect(parseDialogueSource(text)).toEqual({ speakers, dialogueLineCount, contentLineCount });
});

describe('the lines of a dialogue', () => {
  const cast = [
    { key: 'ming', nameZh: '小明' },
    { key: 'hana', nameZh: '花' },
    { key: 'ken', nameZh: '健' },
  ];
  const line = (textJa: string, speakerKey?: string) => ({ textJa, speakerKey });

  it('become a script', () => {
    // A line without a key and one with an unknown key are both written without a name.
    expect(formatDialogueScript([line('やあ。', 'hana'), line('はい。'), line('え？', 'nobody')], cast)).toBe(
      '花：やあ。\nはい。\nえ？',
    );
  });

  it.each([
    ['我叫小明。', false],
    ['小明觉得很好。', true],
    ['我叫小明，小明喜欢猫。', true],
    ['你好。', false],
  ])('may tell of their own speaker: %s %s', (text, expected) => {
    expect(hasDialogueSelfNarration(text, '小明')).toBe(expected);
  });

  it('are reported for names that nobody speaks, and for who speaks them', () => {
    const issues = (...lines: ReturnType<typeof line>[]) =>
      getDialogueQualityIssues(lines, cast).map(({ severity, message }) => `${severity}: ${message}`);
    // 健 is in the cast, so the prefix counts although hana speaks the line. 太郎 is not, and no
    // words follow the colon on the same line. All three members speak, so nobody is missing.
    expect(issues(line('やあ。', 'ming'), line('健：はい。', 'hana'), line('太郎：\nはい。', 'ken'))).toEqual(
      ['review: 1 line(s) repeat the speaker name before a colon; keep only the spoken words in textJa.'],
    );
    // The first line names its speaker twice but is reported only for the prefix. The last has no
    // key, and with ming alone speaking, the other two are missing.
    expect(issues(line('小明：小明です。', 'ming'), line('小明が笑う。', 'ming'), line('はい。'))).toEqual([
      'review: 1 line(s) repeat the speaker name before a colon; keep only the spoken words in textJa.',
      "warning: 1 line(s) mention their own speaker by name like narration; the dialogue has no narrator, so rewrite each as that speaker's own first-person words to the others.",
      'review: Every line must use one of the cast speaker keys.',
      'review: Missing speaker(s): 花、健. Keep every cast member in the dialogue.',
    ]);
  });

  // Width, punctuation and spaces make no difference to the match. A null text matches nothing,
  // not even a text of punctuation alone.
  it.each([
    ['こんにちは。', 'こんにちは', true],
    ['ＣＤ、ｶﾞﾑ！', 'CD ガム', true],
    ['こんにちは', 'こんばんは', false],
    ['。', null, false],
  ])('sound alike: %s %s %s', (text, other, expected) => {
    expect(isSpokenTextMatch(text, other)).toBe(expected);
  });
});
