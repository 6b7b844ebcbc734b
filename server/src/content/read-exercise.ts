/*
 * Turns one section into a question with its options, the id of the right one and an explanation.
 * The Japanese line sets how many cells there are, and each translated line is then held to that
 * number, so one cell index means the same prompt or option in every language.
 */
import { ContentError } from './content-error';
import { readCells, type Section } from './outline';
import type { StoryExercise } from './story';
import { readTranslated, readTranslations, translate } from './translations';

const OPTION_LABELS = ['A', 'B', 'C', 'D'];

/** The question and its options in every language, cells of one line each; then a block that explains. */
export function readExercise(id: string, { blocks, line }: Section): StoryExercise {
  const [question, explanation, more] = blocks;
  if (!question || !explanation || more) {
    throw new ContentError(line, 'a question has two blocks: itself with its options, and the explanation');
  }
  const lines = readTranslated(question);
  const [promptJa = '', ...optionsJa] = readCells(lines.ja);
  const rightOptions = optionsJa.filter((option) => option.startsWith('*'));
  if (rightOptions.length !== 1)
    throw new ContentError(lines.ja.line, 'one option, the right one, begins with "*"');
  if (optionsJa.length < 2 || optionsJa.length > OPTION_LABELS.length) {
    throw new ContentError(lines.ja.line, `a question has two to ${OPTION_LABELS.length} options`);
  }

  // Cell 0 is the prompt and cell 1 the first option. A language with no text has to return early,
  // because `readCells` throws on an empty line.
  const translated = (cell: number) =>
    translate((language) => {
      if (lines[language].text === '') return '';
      const cells = readCells(lines[language]);
      if (cells.length === optionsJa.length + 1) return cells[cell] ?? '';
      throw new ContentError(lines[language].line, `the Japanese line has ${optionsJa.length} options`);
    });
  // With the id "q", the line `犬は? | 猫 | *犬` gives the options q-1 and q-2, labelled A and B, and
  // q-2 is the right one.
  const options = optionsJa.map((option, index) => ({
    id: `${id}-${index + 1}`,
    label: OPTION_LABELS[index] ?? '',
    textJa: option.replace(/^\*/, ''),
    text: translated(index + 1),
  }));
  return {
    id,
    promptJa,
    prompt: translated(0),
    options,
    correctOptionId: `${id}-${optionsJa.findIndex((option) => option.startsWith('*')) + 1}`,
    explanation: readTranslations(explanation),
  };
}
