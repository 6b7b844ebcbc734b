/**
 * A browser writes in another face until a family's own has come, so text waits for none: a family is there
 * once the page's style sheet has named its faces.
 */
export function isFontLoaded(family: string): boolean {
  if (!named.has(family)) for (const face of document.fonts) named.add(face.family.replaceAll('"', ''));
  return named.has(family);
}

/**
 * A face comes in slices. Each that arrives while a page is read lays all its texts out anew, so the slices of a
 * long text come together, before most of it is drawn.
 */
export function prepareFont(family: string, text: string): void {
  const characters = [...new Set(text)].join('');
  document.fonts.load(`16px "${family}"`, characters).catch(() => {});
}

const named = new Set<string>();
