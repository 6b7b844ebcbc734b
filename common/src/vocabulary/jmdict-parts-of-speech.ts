/** One English label or several, joined by ", " or "/". */
export type PartOfSpeechLabel = string;

/** Marks of JMdict entries that are expressions. */
export const JMDICT_EXPRESSION_MISC_TAGS: readonly string[] = ['yoji', 'proverb', 'id', 'idiomatic'];

/** Marks of irregular, out-dated, rare and search-only spellings. */
export const JMDICT_IRREGULAR_FORM_TAGS: readonly string[] = [
  'iK',
  'io',
  'oK',
  'rK',
  'sK',
  'ik',
  'ok',
  'rk',
  'sk',
];

/** Null when no tag names a part of speech, as with the tags of transitivity. */
export function jmdictPartOfSpeechLabel(tags: readonly string[]): PartOfSpeechLabel | null {
  const labels = new Set(tags.flatMap((tag) => labelOfTag(tag) ?? []));
  return labels.size > 0 ? [...labels].join(', ') : null;
}

function labelOfTag(tag: string): string | undefined {
  const exact = LABELLED_TAGS.find(([, tags]) => tags.includes(tag));
  const family = exact ?? LABELLED_TAG_FAMILIES.find(([, prefixes]) => prefixes.includes(tag.slice(0, 2)));
  return family?.[0];
}

type LabelledTags = readonly (readonly [label: string, tags: readonly string[]])[];

const LABELLED_TAGS: LabelledTags = [
  ['noun', ['n', 'n-adv', 'n-t', 'n-suf', 'n-pref']],
  ['proper noun', ['n-pr']],
  ['pronoun', ['pn']],
  ['kuru verb', ['vk']],
  ['zuru verb', ['vz']],
  ['verb', ['vn', 'vr']],
  ['i-adjective', ['adj-i', 'adj-ix']],
  ['na-adjective', ['adj-na']],
  ['no-adjective', ['adj-no']],
  ['pre-noun adjectival', ['adj-pn']],
  ['taru adjective', ['adj-t']],
  ['prenominal', ['adj-f']],
  ['adjective', ['adj-ku', 'adj-shiku', 'adj-nari']],
  ['adverb', ['adv', 'adv-to']],
  ['auxiliary', ['aux']],
  ['auxiliary verb', ['aux-v']],
  ['auxiliary adjective', ['aux-adj']],
  ['conjunction', ['conj']],
  ['copula', ['cop']],
  ['counter', ['ctr']],
  ['expression', ['exp']],
  ['interjection', ['int']],
  ['numeral', ['num']],
  ['prefix', ['pref']],
  ['suffix', ['suf']],
  ['particle', ['prt']],
];

/** By a tag's first two letters. */
const LABELLED_TAG_FAMILIES: LabelledTags = [
  ['ichidan verb', ['v1']],
  ['godan verb', ['v5']],
  ['suru verb', ['vs']],
  ['verb', ['v2', 'v4']],
];
