/** A segment's Japanese text. Older articles carry it under its former name. */
export function segmentText({ textJa, text }: { textJa?: string | null; text?: unknown }): string {
  return textJa || (typeof text === 'string' ? text : '');
}
