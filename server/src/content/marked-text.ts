/**
 * A Japanese text as its author writes it: where the analyser would misread a word,
 * the right reading stands in place, as in `駅で{一日|いちにち}待つ`. Where it also takes the word for
 * another one, the dictionary form follows, as in `雨が{降り|ふり|降る}ます`.
 */
export interface MarkedText {
  text: string;
  readings: MarkedReading[];
}

export interface MarkedReading {
  start: number;
  end: number;
  reading: string;
  lemma?: string;
}

/** A reading that its author marked wrongly. */
export class ReadingMarkError extends Error {
  override name = 'ReadingMarkError';
}

const MARK = /\{([^{}|]+)\|([\p{Script=Hiragana}ー]+)(?:\|([^{}|]+))?\}/gu;

export function parseMarkedText(source: string): MarkedText {
  const readings: MarkedReading[] = [];
  let text = '';
  let after = 0;
  for (const mark of source.matchAll(MARK)) {
    const [whole, surface = '', reading = '', lemma] = mark;
    text += source.slice(after, mark.index);
    readings.push({ start: text.length, end: text.length + surface.length, reading, lemma });
    text += surface;
    after = mark.index + whole.length;
  }
  text += source.slice(after);
  const stray = /[{|}]/.exec(text);
  if (stray) throw new ReadingMarkError(`"${stray[0]}" belongs to a reading, which is written {漢字|かんじ}`);
  return { text, readings };
}
