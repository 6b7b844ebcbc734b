import type { SavedWord } from '@wendle/common/contract';

/** The meaning on one line; empty where there is none. */
export const wordDefinition = ({ definitionEn, contextDefinitionEn }: SavedWord): string =>
  (definitionEn || contextDefinitionEn)
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line !== '')
    .join('; ');
