import type { Handout, HandoutExercises } from './compose-handout';
import { drawHeading, drawSentence, joinTold } from './draw-handout';
import { COLORS, type Sheet } from './handout-sheet';

const BLANK = '________';
const SQUARE = 36;

const letterOf = (place: number) => String.fromCharCode(65 + place);

interface Exercise {
  instruction: string;
  draw(): void;
  answers: string[];
  /** Said of the answers. */
  note?: string;
}

/** Those that the words suffice for, in the order of the sheet. */
function listExercises(sheet: Sheet, { labels }: Handout, exercises: HandoutExercises): Exercise[] {
  const { matching, fillBlanks, readingToKanji, writing } = exercises;
  const all = [
    {
      instruction: labels.match,
      draw: () => drawMatching(sheet, matching),
      answers: matching.answers.map(letterOf),
      size: matching.words.length,
    },
    {
      instruction: labels.fillIn,
      draw: () => drawFillIn(sheet, fillBlanks),
      answers: fillBlanks.items.map(({ answer }) => answer),
      note: labels.otherWords,
      size: fillBlanks.items.length,
    },
    {
      instruction: labels.toKanji,
      draw: () => drawReadings(sheet, readingToKanji),
      answers: readingToKanji.map(({ answer }) => answer),
      size: readingToKanji.length,
    },
    {
      instruction: labels.write,
      draw: () => drawWriting(sheet, writing),
      answers: [],
      size: writing.length,
    },
  ];
  return all.filter(({ size }) => size > 0);
}

export function drawExercises(sheet: Sheet, handout: Handout): void {
  if (!handout.exercises) return;
  sheet.startPage();
  drawHeading(sheet, handout, handout.labels.exercises);
  for (const [index, { instruction, draw }] of listExercises(sheet, handout, handout.exercises).entries()) {
    sheet.ensure(110);
    drawInstruction(sheet, handout, index, instruction);
    draw();
    sheet.top += 16;
  }
}

/** On a page of their own, so that it can be kept back. */
export function drawAnswers(sheet: Sheet, handout: Handout): void {
  if (!handout.exercises || !handout.hasAnswers) return;
  sheet.startPage();
  drawHeading(sheet, handout, handout.labels.answers);
  for (const [index, { instruction, answers, note }] of listExercises(
    sheet,
    handout,
    handout.exercises,
  ).entries()) {
    if (answers.length === 0) continue;
    drawInstruction(sheet, handout, index, instruction);
    const text = answers.map((answer, place) => `${place + 1}.\u00a0${answer}`).join('     ');
    sheet.write(text, { size: 12 }, 18);
    if (note) {
      sheet.top += 4;
      sheet.write([{ text: note, language: handout.language }], { size: 10, color: COLORS.muted }, 18);
    }
    sheet.top += 14;
  }
}

function drawInstruction(sheet: Sheet, { language }: Handout, index: number, text: string): void {
  sheet.write([{ text: `${index + 1}.  ` }, { text, language }], { size: 11, bold: true });
  sheet.top += 6;
}

function drawMatching(sheet: Sheet, { words, meanings }: HandoutExercises['matching']): void {
  const half = sheet.width / 2;
  for (const [index, word] of words.entries()) {
    const left = sheet.set([{ text: `${index + 1}.  ` }, ...word], half - 70, { size: 12 });
    const meaning = sheet.set(
      [{ text: `${letterOf(index)}.  ` }, ...joinTold(meanings[index] ?? [])],
      half - 10,
      { size: 10 },
    );
    const height = Math.max(left.height, left.firstBaseline - meaning.firstBaseline + meaning.height) + 5;
    sheet.ensure(height);
    const baseline = sheet.top + left.firstBaseline;
    left.draw(sheet.left + 18, sheet.top);
    sheet.rule(sheet.left + half - 50, baseline + 2, 30);
    meaning.draw(sheet.left + half + 10, baseline - meaning.firstBaseline);
    sheet.top += height;
  }
}

function drawFillIn(sheet: Sheet, { items, bank }: HandoutExercises['fillBlanks']): void {
  const words = sheet.set(bank.join('     '), sheet.width - 42, { size: 12 });
  sheet.ensure(words.height + 60);
  sheet.document
    .roundedRect(sheet.left + 18, sheet.top, sheet.width - 18, words.height + 12, 8)
    .fill(COLORS.soft);
  words.draw(sheet.left + 30, sheet.top + 6);
  sheet.top += words.height + 20;
  for (const [index, { before, after, translations }] of items.entries()) {
    const text = [...before, { text: BLANK }, ...after];
    drawSentence(sheet, { text, translations }, 44, { text: `${index + 1}.`, indent: 18 });
  }
}

function drawReadings(sheet: Sheet, items: HandoutExercises['readingToKanji']): void {
  const half = sheet.width / 2;
  const rows = Math.ceil(items.length / 2);
  for (let row = 0; row < rows; row++) {
    const height = 28;
    sheet.ensure(height);
    for (const [column, index] of [row, row + rows].entries()) {
      const item = items[index];
      if (!item) continue;
      const x = sheet.left + column * half;
      sheet.set(`${index + 1}.  ${item.reading}`, half - 100, { size: 12 }).draw(x + 18, sheet.top + 4);
      sheet.rule(x + half - 105, sheet.top + 22, 90);
    }
    sheet.top += height;
  }
}

/** Squares: the first ones hold the characters to trace. Short words stand two in a row. */
function drawWriting(sheet: Sheet, items: readonly string[]): void {
  const rowSquares = Math.floor((sheet.width - 18) / SQUARE);
  const isShort = items.every((item) => Array.from(item).length <= 2);
  const squares = isShort ? Math.floor((rowSquares - 1) / 2) : rowSquares;
  const perRow = isShort ? 2 : 1;
  for (const [index, item] of items.entries()) {
    const place = index % perRow;
    if (place === 0) sheet.ensure(SQUARE + 8);
    const left = sheet.left + 18 + place * (rowSquares - squares) * SQUARE;
    const characters = Array.from(item);
    for (let square = 0; square < squares; square++) {
      drawSquare(sheet, left + square * SQUARE, characters[square]);
    }
    if (place === perRow - 1 || index === items.length - 1) sheet.top += SQUARE + 8;
  }
}

function drawSquare(sheet: Sheet, x: number, character: string | undefined): void {
  const { document, top } = sheet;
  const half = SQUARE / 2;
  document.lineWidth(0.4).strokeColor(COLORS.line).dash(2, { space: 2 });
  document
    .moveTo(x + half, top)
    .lineTo(x + half, top + SQUARE)
    .stroke();
  document
    .moveTo(x, top + half)
    .lineTo(x + SQUARE, top + half)
    .stroke();
  document.undash().lineWidth(0.8).rect(x, top, SQUARE, SQUARE).stroke();
  if (!character) return;
  const glyph = sheet.set(character, SQUARE, { size: 27, color: COLORS.trace });
  glyph.draw(x + (SQUARE - glyph.width) / 2, top - 0.5);
}
