import { toHiragana } from '../kana/kana-text';
import { romajiToHiragana } from './romaji';

/** The key under which two spellings of one reading meet. */
export function normalizeJapaneseLookupKey(text: string): string {
  return toHiragana(text.normalize('NFKC').replace(/\s/g, ''));
}

export function isSameKanaReading(a: string, b: string): boolean {
  return normalizeJapaneseLookupKey(a) === normalizeJapaneseLookupKey(b);
}

/** Every key under which a search text may stand: as written, and as the kana its romaji spells. */
export function japaneseLookupKeys(text: string): string[] {
  const keys = new Set([normalizeJapaneseLookupKey(text), romajiToHiragana(text) ?? '']);
  return [...keys].filter(Boolean);
}

export type VocabularyLookupForm = {
  readonly form: string;
  readonly normalized: string;
  readonly kind: 'written' | 'variant' | 'reading';
};

/** Each form once; one that is offered twice keeps the kind under which it came first. */
export function vocabularyLookupForms(entry: {
  readonly written: string;
  readonly variants?: readonly string[];
  readonly readings?: readonly string[];
}): VocabularyLookupForm[] {
  const kinds = new Map<string, VocabularyLookupForm['kind']>();
  const collect = (kind: VocabularyLookupForm['kind'], forms: readonly string[] = []) => {
    for (const form of forms.map((text) => text.trim())) {
      if (form && !kinds.has(form)) kinds.set(form, kind);
    }
  };
  collect('written', [entry.written]);
  collect('variant', entry.variants);
  collect('reading', entry.readings);
  return Array.from(kinds, ([form, kind]) => ({ form, normalized: normalizeJapaneseLookupKey(form), kind }));
}
