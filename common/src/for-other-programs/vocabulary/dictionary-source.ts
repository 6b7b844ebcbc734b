import { bracketStep } from '../../vocabulary/definition-senses';

/** Refuses a dictionary text whose annotations were cut off: a translation would hide the loss. */
export function assertCompleteDictionaryDefinitionLines(text: string): void {
  if (text.split(/\r?\n/).some(hasUnbalancedDefinitionParentheses)) {
    throw new Error(
      'Dictionary source contains incomplete annotations; repair the source sense before translating it.',
    );
  }
}

export function hasUnbalancedDefinitionParentheses(line: string): boolean {
  let depth = 0;
  for (const character of line
    .replace(QUOTED_BRACKET, '')
    .replace(MARKED_BRACKET, '')
    .replace(INTERVAL, '')) {
    depth += bracketStep(character);
    if (depth < 0) return true;
  }
  return depth !== 0;
}

/** A bracket that is spoken of, as in: the sign '('. */
const QUOTED_BRACKET = /(['"`])[()（）]\1/g;
const MARKED_BRACKET = /“[()（）]”|‘[()（）]’|「[()（）]」/g;

const BOUND = '[+-]?(?:\\d+(?:\\.\\d+)?|[A-Za-z]|∞)';

/** As in [0, 1) or (-∞; x]. */
const INTERVAL = new RegExp(`[(\\[]\\s*${BOUND}\\s*[,;]\\s*${BOUND}\\s*[)\\]]`, 'g');
