/** What stands between quotation marks, each quotation once; one inside another belongs to the outer. */
export function extractQuotedSpeech(text: string): string[] {
  const quotations = Array.from(text.matchAll(QUOTATION), ([quotation]) => quotation.slice(1, -1).trim());
  return [...new Set(quotations)].filter(Boolean);
}

const QUOTATION = /“[^“”]+”|「[^「」]+」|『[^『』]+』|‘[^‘’]+’|"[^"]+"/g;
