const loaded = new Set<string>();
const asked = new Set<string>();

/** One character of each script, so that the slices of common texts are on their way early. */
const SAMPLE = 'Aあ日';
const RETRY_DELAY_MS = 50;

/**
 * The browser answers "loaded" for families that nobody knows, so only a finished load with a face counts.
 * The style sheet that names the faces arrives after the page: until then there is nothing to load.
 */
export function isFontLoaded(family: string): boolean {
  if (!asked.has(family)) load(family);
  return loaded.has(family);
}

export function onFontsChange(listener: () => void): () => void {
  document.fonts.addEventListener('loadingdone', listener);
  return () => document.fonts.removeEventListener('loadingdone', listener);
}

async function load(family: string): Promise<void> {
  asked.add(family);
  const faces = await document.fonts.load(`16px "${family}"`, SAMPLE).catch(() => []);
  if (faces.length > 0) loaded.add(family);
  else setTimeout(() => asked.delete(family), RETRY_DELAY_MS);
}
