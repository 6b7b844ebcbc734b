import { createRequire } from 'node:module';
import type { PrimaryLanguageCode, RubySegment } from '@wendle/common';

type Document = PDFKit.PDFDocument;

/** Japanese unless a language is named: each has its own forms of the same characters. */
export interface TextPiece extends RubySegment {
  readonly language?: PrimaryLanguageCode;
}

export interface TextStyle {
  size: number;
  color?: string;
  bold?: boolean;
}

/** Text set in lines, ready to be drawn anywhere on the sheet. */
export interface TextBlock {
  /** Of the longest line. */
  width: number;
  height: number;
  /** From the top, so that texts of two sizes can stand on one line. */
  firstBaseline: number;
  draw(x: number, top: number): void;
}

interface Run {
  font: string;
  text: string;
  width: number;
}

/** What no line may cut: a word of letters, a character, or kanji with their reading. */
interface Unit extends Run {
  reading?: Run;
}

interface Line {
  units: (Unit & { x: number })[];
  width: number;
}

const FONT_FILES = {
  rounded: 'm-plus-rounded-1c/400Regular/MPLUSRounded1c_400Regular.ttf',
  'rounded-bold': 'm-plus-rounded-1c/700Bold/MPLUSRounded1c_700Bold.ttf',
  chinese: 'noto-sans-sc/400Regular/NotoSansSC_400Regular.ttf',
  'chinese-bold': 'noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
  korean: 'noto-sans-kr/400Regular/NotoSansKR_400Regular.ttf',
  'korean-bold': 'noto-sans-kr/700Bold/NotoSansKR_700Bold.ttf',
};

/** Each font is read when a text first needs it. */
export function registerFonts(document: Document): void {
  const { resolve } = createRequire(import.meta.url);
  for (const [name, file] of Object.entries(FONT_FILES)) {
    document.registerFont(name, resolve(`@expo-google-fonts/${file}`));
  }
}

const INK = '#1b1b1b';
const LINE_HEIGHT = 1.45;
const RUBY_SIZE = 0.5;
/** How far a reading may reach over what stands beside its kanji. */
const RUBY_OVERHANG = 0.4;

export function setText(
  document: Document,
  pieces: readonly TextPiece[],
  width: number,
  { size, color = INK, bold = false }: TextStyle,
): TextBlock {
  const measure = (text: string, family: string, fontSize: number): Run => {
    const font = bold ? `${family}-bold` : family;
    return { font, text, width: document.font(font).fontSize(fontSize).widthOfString(text) };
  };
  const units = pieces.flatMap(({ text, reading, language }): Unit[] =>
    (reading ? [text] : (text.match(UNITS) ?? [])).flatMap((part) =>
      splitByFont(part, language).map((run) => ({
        ...measure(run.text, run.family, size),
        ...(reading && { reading: measure(reading, 'rounded', size * RUBY_SIZE) }),
      })),
    ),
  );
  const lines = fillLines(units, width, size);
  const rubyHeight = pieces.some(({ reading }) => reading) ? size * 0.45 : 0;
  const lineHeight = size * LINE_HEIGHT + rubyHeight;

  const firstBaseline = rubyHeight + size * 1.08;

  const drawRun = ({ font, text }: Run, x: number, baseline: number, fontSize: number) =>
    document
      .font(font)
      .fontSize(fontSize)
      .fillColor(color)
      .text(text, x, baseline, { lineBreak: false, baseline: 'alphabetic' });
  return {
    width: Math.max(0, ...lines.map((line) => line.width)),
    height: lines.length * lineHeight,
    firstBaseline,
    draw(x, top) {
      for (const [index, line] of lines.entries()) {
        const baseline = top + index * lineHeight + firstBaseline;
        for (const unit of line.units) {
          if (unit.text.trim() !== '') drawRun(unit, x + unit.x, baseline, size);
          if (!unit.reading) continue;
          const start = x + unit.x + (unit.width - unit.reading.width) / 2;
          drawRun(unit.reading, start, baseline - size * 0.98, size * RUBY_SIZE);
        }
      }
    },
  };
}

const UNITS =
  /[ \n]+|[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\u3000-\u30ff\uff00-\uffef]|[^ \n\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\u3000-\u30ff\uff00-\uffef]+/gu;

const HANGUL = /[\p{Script=Hangul}]/u;
const CHINESE = /[\p{Script=Han}\u2010-\u2027\u3000-\u303f\uff00-\uffef]/u;

function splitByFont(text: string, language: PrimaryLanguageCode | undefined) {
  const runs: { family: string; text: string }[] = [];
  for (const character of text) {
    const isChinese = language?.startsWith('zh') && CHINESE.test(character);
    const family = HANGUL.test(character) ? 'korean' : isChinese ? 'chinese' : 'rounded';
    const last = runs.at(-1);
    if (last?.family === family) last.text += character;
    else runs.push({ family, text: character });
  }
  return runs;
}

const CLOSES = /^[、。，．・：；？！ー々〜」』）】〕〉》”’…%!?,.;:)\]»ぁぃぅぇぉっゃゅょァィゥェォッャュョ]/;
const OPENS = /[「『（【〔〈《“‘([¿¡«\u00a0]$/;

function fillLines(units: readonly Unit[], width: number, size: number): Line[] {
  const lines: Line[] = [];
  let line: Line = { units: [], width: 0 };
  for (const cluster of joinUnits(units)) {
    const needed = cluster.reduce((sum, unit) => sum + unit.width + 2 * sideRoom(unit, size), 0);
    const isSpace = cluster[0]?.text.trim() === '';
    if (line.units.length > 0 && !isSpace && line.width + needed > width) {
      lines.push(line);
      line = { units: [], width: 0 };
    }
    if (isSpace && line.units.length === 0) continue;
    for (const unit of cluster) {
      const before = sideRoom(unit, line.units.length > 0 ? size : 0);
      line.units.push({ ...unit, x: line.width + before });
      line.width += before + unit.width + sideRoom(unit, size);
    }
  }
  return [...lines, line];
}

/** What a long reading needs on each side of its kanji. At a line's start there is nothing to reach over. */
const sideRoom = ({ width, reading }: Unit, size: number) =>
  reading ? Math.max(0, (reading.width - width - size * RUBY_OVERHANG) / 2) : 0;

/** Units between which no line may end: closing marks stay with what they close. */
function joinUnits(units: readonly Unit[]): Unit[][] {
  const clusters: Unit[][] = [];
  for (const unit of units) {
    const last = clusters.at(-1);
    const before = last?.at(-1)?.text ?? ' ';
    const isSpace = unit.text.trim() === '' || before.trim() === '';
    const isLatin = (text: string) => /[\p{Script=Latin}\p{Script=Hangul}\d]/u.test(text);
    const holds = CLOSES.test(unit.text) || OPENS.test(before) || (isLatin(unit.text) && isLatin(before));
    if (last && !isSpace && holds) last.push(unit);
    else clusters.push([unit]);
  }
  return clusters;
}
