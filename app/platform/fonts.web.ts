/**
 * A browser writes in another face until a family's own has come, so text waits for none: a family is there
 * once the page's style sheet has named its faces.
 */
export function isFontLoaded(family: string): boolean {
  if (!named.has(family)) for (const face of document.fonts) named.add(face.family.replaceAll('"', ''));
  return named.has(family);
}

export function onFontsChange(listener: () => void): () => void {
  document.fonts.addEventListener('loadingdone', listener);
  return () => document.fonts.removeEventListener('loadingdone', listener);
}

const named = new Set<string>();
