/** The width of a text as a reading, estimated without drawing it. */
export function readingTextWidth(text: string, fontSize: number): number {
  return estimateWidth(text, fontSize, (character) => {
    if (FULL_WIDTH.test(character)) return 1000;
    return READING_WIDTHS.get(character) ?? 650;
  });
}

/** The width of a text as part of a sentence, estimated without drawing it. */
export function sentenceTextWidth(text: string, fontSize: number): number {
  return estimateWidth(
    text,
    fontSize,
    (character) => SENTENCE_WIDTHS.get(character) ?? READING_WIDTHS.get(character) ?? 1000,
  );
}

function estimateWidth(text: string, fontSize: number, widthOf: (character: string) => number): number {
  let thousandths = 0;
  for (const character of text) thousandths += widthOf(character);
  return (thousandths / 1000) * fontSize;
}

const FULL_WIDTH = /[\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Han}\u3000-\u303Fー\uFF00-\uFFEF]/u;

// Advance widths in thousandths of an em, from the space to the tilde.

/** Noto Sans SC Regular. */
const READING_ADVANCES = [
  224, 323, 474, 555, 555, 921, 680, 278, 338, 338, 467, 555, 278, 347, 278, 392, 555, 555, 555, 555, 555,
  555, 555, 555, 555, 555, 278, 278, 555, 555, 555, 474, 946, 608, 657, 638, 688, 589, 552, 689, 728, 293,
  535, 646, 543, 812, 723, 742, 633, 742, 635, 596, 599, 721, 575, 878, 573, 531, 603, 338, 392, 338, 555,
  559, 606, 564, 618, 510, 620, 554, 325, 564, 607, 275, 275, 552, 284, 926, 610, 606, 620, 620, 388, 468,
  377, 607, 521, 802, 498, 521, 475, 338, 270, 338, 555,
];

/** Fredoka Regular. */
const SENTENCE_ADVANCES = [
  254, 231, 335, 796, 467, 823, 713, 181, 377, 377, 494, 537, 225, 426, 211, 517, 587, 392, 598, 587, 544,
  516, 536, 554, 559, 536, 234, 213, 513, 465, 513, 491, 829, 704, 638, 667, 692, 623, 631, 708, 687, 217,
  545, 591, 558, 825, 708, 732, 601, 811, 624, 554, 664, 713, 724, 965, 694, 638, 575, 342, 519, 342, 509,
  812, 334, 574, 582, 508, 586, 540, 378, 565, 535, 224, 240, 489, 281, 826, 557, 560, 574, 568, 406, 459,
  376, 543, 537, 763, 494, 526, 531, 374, 213, 374, 552,
];

/** The letters of pinyin, which are as wide as without their tone marks. */
const PINYIN_LETTERS = 'āáǎàēéěèêīíǐìōóǒòūúǔùǖǘǚǜüĀÁǍÀĒÉĚÈĪÍǏÌŌÓǑÒŪÚǓÙÜńňǹḿ';

const SENTENCE_WIDTHS = new Map(SENTENCE_ADVANCES.map(byCharacter));
const READING_WIDTHS = new Map(READING_ADVANCES.map(byCharacter));
for (const letter of PINYIN_LETTERS) {
  READING_WIDTHS.set(letter, READING_WIDTHS.get(letter.normalize('NFD').charAt(0)) ?? 650);
}

function byCharacter(width: number, index: number): [string, number] {
  return [String.fromCharCode(0x20 + index), width];
}
