import sharp from 'sharp';
import type { Handout, HandoutSentence, HandoutWord, Told } from './compose-handout';
import { drawAnswers, drawExercises } from './draw-exercises';
import { COLORS, createSheet, type Sheet } from './handout-sheet';
import type { TextPiece, TextStyle } from './handout-text';

const COLUMNS = 2;
const COLUMN_GAP = 18;
const PICTURE = 44;
const PICTURE_PIXELS = 220;

/** The sheet as a PDF. */
export async function drawHandout(handout: Handout): Promise<Uint8Array> {
  const title = handout.title.map(({ text }) => text).join('');
  const sheet = createSheet(handout, `${title} · Wendle`);
  drawTitle(sheet, handout);
  await drawWords(sheet, handout);
  drawPatterns(sheet, handout);
  drawDialogue(sheet, handout);
  drawExercises(sheet, handout);
  drawAnswers(sheet, handout);
  return sheet.finish('Wendle');
}

function drawTitle(sheet: Sheet, { title, names, isForStudents, language, labels }: Handout): void {
  const { left, width } = sheet;
  const name = sheet.set(title, width, { size: 28, bold: true });
  name.draw(left, sheet.top);
  const beside = left + name.width + 14;
  if (isForStudents) {
    const fields = [labels.name, labels.date].map((text) =>
      sheet.set([{ text, language }], width, { size: 9, color: COLORS.muted }),
    );
    const fieldWidth = 130;
    for (const [index, field] of fields.entries()) {
      const x = left + width - (fields.length - index) * (fieldWidth + 12) + 12;
      field.draw(x, sheet.top + name.height - 20);
      sheet.rule(x + field.width + 6, sheet.top + name.height - 9, fieldWidth - field.width - 6);
    }
  } else {
    const told = sheet.set(joinTold(names), left + width - beside, { size: 14, color: COLORS.muted });
    told.draw(beside, sheet.top + name.height - told.height - 6);
  }
  sheet.top += name.height + 4;
  sheet.rule(left, sheet.top, width, COLORS.brand);
  sheet.top += 14;
}

/** Both languages beside each other, as in "rain · pluie". */
export const joinTold = (told: readonly Told[]): TextPiece[] =>
  told.flatMap((piece, index) => (index > 0 ? [{ text: ' · ' }, piece] : [piece]));

export function drawHeading(sheet: Sheet, { language }: Handout, text: string, room = 90): void {
  sheet.ensure(room);
  sheet.write([{ text, language }], { size: 15, bold: true, color: COLORS.brand });
  sheet.top += 6;
}

async function drawWords(sheet: Sheet, handout: Handout): Promise<void> {
  const { left } = sheet;
  const width = (sheet.width - (COLUMNS - 1) * COLUMN_GAP) / COLUMNS;
  drawHeading(sheet, handout, handout.labels.words);
  for (const { title, names, words } of handout.groups) {
    const cells = await Promise.all(words.map((word) => setWord(sheet, handout, word, width)));
    const rows = Array.from({ length: Math.ceil(cells.length / COLUMNS) }, (_, row) =>
      cells.slice(row * COLUMNS, (row + 1) * COLUMNS),
    );
    const heights = rows.map((row) => Math.max(...row.map(({ height }) => height)));
    sheet.ensure(24 + (heights[0] ?? 0));
    const heading = names.length > 0 ? [{ text: `${title}　` }, ...joinTold(names)] : title;
    sheet.write(heading, { size: 10.5, bold: true, color: COLORS.muted });
    sheet.top += 4;
    for (const [index, row] of rows.entries()) {
      const height = heights[index] ?? 0;
      sheet.ensure(height);
      for (const [column, cell] of row.entries()) {
        cell.draw(left + column * (width + COLUMN_GAP), sheet.top);
      }
      sheet.top += height;
    }
    sheet.top += 10;
  }
}

/** A word with its meanings and picture; students get a line to write on. */
async function setWord(
  sheet: Sheet,
  { isForStudents }: Handout,
  { text, level, meanings, drawing }: HandoutWord,
  width: number,
) {
  const picture = drawing && (await drawPicture(drawing));
  const textWidth = picture ? width - PICTURE - 10 : width;
  const mark = sheet.set(level ?? '', 30, { size: 7.5, color: COLORS.muted });
  const word = sheet.set(text, textWidth - 30, { size: 14, bold: true });
  const told = meanings.map((meaning, index) =>
    sheet.set([meaning], textWidth, { size: 9, color: index > 0 ? COLORS.muted : undefined }),
  );
  const written = isForStudents ? 20 : 0;
  const textHeight = told.reduce((sum, { height }) => sum + height, word.height + written);
  return {
    height: Math.max(picture ? PICTURE : 0, textHeight) + 10,
    draw(x: number, top: number) {
      if (picture) {
        const left = x + width - PICTURE;
        sheet.document.save().roundedRect(left, top, PICTURE, PICTURE, 8).clip();
        sheet.document.image(picture, left, top, { width: PICTURE });
        sheet.document.restore();
      }
      word.draw(x, top);
      mark.draw(x + word.width + 6, top + word.height - 14.5);
      let y = top + word.height;
      for (const block of told) {
        block.draw(x, y);
        y += block.height;
      }
      if (isForStudents) sheet.rule(x, y + written - 4, textWidth);
    },
  };
}

const drawPicture = (drawing: string): Promise<Buffer> =>
  sharp(Buffer.from(drawing))
    .resize(PICTURE_PIXELS)
    .flatten({ background: '#fff' })
    .jpeg({ quality: 82 })
    .toBuffer();

function drawPatterns(sheet: Sheet, handout: Handout): void {
  if (handout.patterns.length === 0) return;
  sheet.top += 8;
  drawHeading(sheet, handout, handout.labels.patterns, 120);
  for (const { pattern, meanings, examples } of handout.patterns) {
    sheet.ensure(70);
    const told = meanings.length > 0 ? [{ text: '　' }, ...joinTold(meanings)] : [];
    sheet.write([{ text: pattern }, ...told], { size: 12, bold: true });
    for (const example of examples) drawSentence(sheet, example, 12);
    sheet.top += 10;
  }
}

function drawDialogue(sheet: Sheet, handout: Handout): void {
  if (!handout.dialogue) return;
  sheet.top += 8;
  const { level, lines } = handout.dialogue;
  drawHeading(sheet, handout, `${handout.labels.dialogue} · JLPT ${level}`, 120);
  const indent = Math.max(...lines.map(({ speaker }) => sheet.set(speaker, 120, LABEL).width)) + 14;
  for (const line of lines) drawSentence(sheet, line, indent, { text: line.speaker, style: LABEL });
}

const LABEL = { size: 10, bold: true, color: COLORS.brand };

interface SentenceLabel {
  text: string;
  indent?: number;
  style?: TextStyle;
}

/** Japanese, and under it what it means. The label stands before its first line. */
export function drawSentence(
  sheet: Sheet,
  { text, translations }: HandoutSentence,
  indent: number,
  label?: SentenceLabel,
): void {
  const width = sheet.width - indent;
  const sentence = sheet.set(text, width, SENTENCE);
  const told = translations.map((translation) =>
    sheet.set([translation], width, { size: 9, color: COLORS.muted }),
  );
  const blocks = [sentence, ...told];
  const height = blocks.reduce((sum, block) => sum + block.height, 0);
  sheet.ensure(height + 6);
  if (label) {
    const block = sheet.set(label.text, indent, label.style ?? SENTENCE);
    block.draw(sheet.left + (label.indent ?? 0), sheet.top + sentence.firstBaseline - block.firstBaseline);
  }
  for (const block of blocks) {
    block.draw(sheet.left + indent, sheet.top);
    sheet.top += block.height;
  }
  sheet.top += 6;
}

const SENTENCE = { size: 12 };
