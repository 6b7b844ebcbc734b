/*
 * Pins down the small pure functions that decide which facts of a word are shown: readings per
 * character, key words, first meanings, pictures and further meanings. Fixtures carry only the
 * fields these functions need, and are cast to the full types.
 */
import type { KeyVocabularyItem, VocabularyDetail, WordImage } from '@wendle/common/contract';
import { expect, it } from 'vitest';
import { firstPaintMeaning } from './first-paint-meaning';
import { furtherMeanings } from './further-meanings';
import { kanjiReadings } from './kanji-readings';
import { keyWordForTarget } from './key-word-for-target';
import { lookupPicture } from './lookup-picture';

// One entry is expected per character. In 食べ物 the kana べ gets an empty one, while た and もの go to
// the kanji around it. 日本語 has no kana to divide its reading at, so all three stay empty.
it.each([
  ['食べ物', 'たべもの', ['た', '', 'もの']],
  ['日本語', 'にほんご', ['', '', '']],
  ['人', '', ['']],
])('reads the characters of %s', (text, reading, expected) => {
  expect(kanjiReadings(text, reading)).toEqual(expected);
});

// Without a segment, or in the title, the word is found wherever it belongs; s1 is refused because
// the key word belongs to s2.
it('finds the key word of the tapped segment only', () => {
  const words = [{ displayText: '空', segmentId: 's2' }] as KeyVocabularyItem[];
  expect(
    [undefined, 'title', 's1', 's2'].map((id) => keyWordForTarget(words, '空', id) !== undefined),
  ).toEqual([true, true, false, true]);
});

// For a Korean learner the English sky gives an empty string, while the Korean meaning is shown
// with its outer spaces trimmed.
it('shows a meaning before the answer only in the learner’s language', () => {
  const english = { definitionEn: 'sky', definitionLanguage: 'en' } as const;
  expect(firstPaintMeaning('ko', english, null, { definitionEn: ' 하늘 ' })).toBe('하늘');
  expect(firstPaintMeaning('ko', english)).toBe('');
});

/**
 * The pictures are compared with toBe, so the very same object has to come back.
 */
const image = { id: 'raw' } as WordImage;
const said = (reading: string, meanings: string[], picture: WordImage | null = null) => ({
  reading,
  definitions: { en: meanings },
  image: picture,
});
const detailOf = (...pronunciations: object[]) => ({ pronunciations }) as unknown as VocabularyDetail;

// ナマ matches なま because both are turned into hiragana first. き matches nothing: with two readings
// the picture could belong to the wrong one, so null is expected, but with a single reading its
// picture is taken.
it.each([
  ['its own reading', [said('なま', [], image), said('せい', [])], 'ナマ', image],
  ['another reading that has none', [said('なま', [], image), said('せい', [])], 'せい', null],
  ['an unknown reading among several', [said('なま', [], image), said('せい', [])], 'き', null],
  ['an unknown reading of a word with one', [said('なま', [], image)], 'き', image],
])('takes the picture for %s', (_name, pronunciations, reading, expected) => {
  expect(lookupPicture(detailOf(...pronunciations), reading)).toBe(expected);
});

// The first meaning of もう begins with the one already shown and is dropped, which leaves already.
// モー has nothing else to tell, so its reading goes as well.
it('tells further meanings without the one shown, and leaves out readings that add nothing', () => {
  const detail = detailOf(said('もう', ['now, soon, shortly', 'already']), said('モー', ['now, soon']));
  expect(furtherMeanings(detail, 'fr', 'now, soon')).toEqual([{ reading: 'もう', meanings: ['already'] }]);
});
