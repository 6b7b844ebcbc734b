import type { LookupTarget } from '@/components/features/dictionary/lookup-target';
import type { SelectedSourceToken } from '@/components/shared/comparison/source-token';
import type { ReaderToken } from '../text/reader-tokens';
import type { ReaderInteractions } from '../use-reader-interactions';

/** Opens the lookup that a tap on the word in the paragraph would open, where the reader knows it as a word. */
export function lookupComparisonWord(
  { onSelectToken, lookupWord }: Pick<ReaderInteractions, 'onSelectToken' | 'lookupWord'>,
  segment: { id: string; text: string; tokens: readonly ReaderToken[] },
  { text, start, reading }: SelectedSourceToken,
): void {
  // The comparison counts characters, the reader's tokens UTF-16 units.
  const offset = Array.from(segment.text).slice(0, start).join('').length;
  const token = segment.tokens.find((candidate) => candidate.start === offset && candidate.text === text);
  if (token) {
    onSelectToken(segment.id, token);
    return;
  }
  const request: LookupTarget = reading ? { text, reading } : { text };
  lookupWord(segment.id, offset, request);
}
