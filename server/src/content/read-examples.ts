import { createHash } from 'node:crypto';
import type { JlptLevel, StoredJapaneseToken } from '@wendle/common';
import { readOutline } from './outline';
import type { TokenBook } from './token-book';
import { readTranslated, type Translations, translate } from './translations';

/** A sentence that shows a word at work. */
export interface ExampleSentence {
  id: string;
  jlptLevel: JlptLevel;
  textJa: string;
  tokens: StoredJapaneseToken[];
  translation: Translations;
}

/** Reads a file of sentences, a block each. */
export async function readExamples(
  jlptLevel: JlptLevel,
  source: string,
  tokens: TokenBook,
): Promise<ExampleSentence[]> {
  const examples: ExampleSentence[] = [];
  for (const block of readOutline(source).flatMap(({ blocks }) => blocks)) {
    const lines = readTranslated(block);
    const { text, tokens: textTokens } = await tokens.read(lines.ja);
    examples.push({
      id: exampleId(text),
      jlptLevel,
      textJa: text,
      tokens: textTokens,
      translation: translate((language) => lines[language].text),
    });
  }
  return examples;
}

/** Made from the text: learners' records name it, and others may come and go around it. */
const exampleId = (text: string) => `example-${createHash('sha256').update(text).digest('hex').slice(0, 12)}`;
