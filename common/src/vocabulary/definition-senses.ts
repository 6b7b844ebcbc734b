import { splitDefinitionLines } from './definition-lines';

/** Senses by language code. A language may also hold all of them in one line, parted by semicolons. */
export type DefinitionsByLanguage = Readonly<Record<string, readonly string[]>>;

/** Whether a sense only points elsewhere, names a surname or belongs to a field of its own. */
export function isSecondaryDefinitionSense(sense: string, language = 'en'): boolean {
  const text = sense.trim();
  return text !== '' && (SECONDARY_SENSES.get(language) ?? []).some((pattern) => pattern.test(text));
}

/**
 * Puts secondary senses behind the main ones. The English order holds for every language with as many
 * senses, so that translated senses stay beside their own. Gives the record itself when nothing moves.
 */
export function orderDefinitionSenses(definitions: DefinitionsByLanguage): DefinitionsByLanguage {
  const englishOrder = secondaryLastOrder(definitions.en ?? [], 'en');
  const ordered = Object.entries(definitions).map(
    ([language, senses]) => [language, orderSenses(senses, language, englishOrder)] as const,
  );
  const changed = ordered.some(([language, senses]) => senses !== definitions[language]);
  return changed ? Object.fromEntries(ordered) : definitions;
}

/** The short meaning that a learner sees: a curated one, else the start of the first sense. */
export function getLearnerVocabularyGloss(
  definitions: DefinitionsByLanguage,
  language: string,
  { learnerGloss }: { readonly learnerGloss?: unknown } = {},
): string {
  const curated = curatedGloss(learnerGloss, language);
  if (curated) return curated;
  const sense = orderDefinitionSenses(definitions)[language]?.[0]?.trim() ?? '';
  let depth = 0;
  for (let index = 0; index < sense.length; index++) {
    const character = sense.charAt(index);
    if (depth === 0 && /[;；]/.test(character)) return sense.slice(0, index).trim();
    depth = Math.max(0, depth + bracketStep(character));
  }
  return sense;
}

/** How a bracket changes the depth; both widths count as one kind. */
export function bracketStep(character: string): -1 | 0 | 1 {
  if (character === '(' || character === '（') return 1;
  return character === ')' || character === '）' ? -1 : 0;
}

type Order = readonly number[];

function orderSenses(senses: readonly string[], language: string, englishOrder: Order | null) {
  if (language === 'en') return inOrder(senses, englishOrder);
  if (senses.length === englishOrder?.length) return inOrder(senses, englishOrder);
  const [line] = senses;
  if (senses.length !== 1 || line === undefined) return inOrder(senses, secondaryLastOrder(senses, language));

  const pieces = splitDefinitionLines(senses);
  const order = pieces.length === englishOrder?.length ? englishOrder : secondaryLastOrder(pieces, language);
  const joined = order ? inOrder(pieces, order).join(separatorOf(line)) : line;
  return joined === line ? senses : [joined];
}

/** The positions of the main senses, then of the secondary ones; null when that changes nothing. */
function secondaryLastOrder(senses: readonly string[], language: string): Order | null {
  const secondary = senses.map((sense) => isSecondaryDefinitionSense(sense, language));
  const positions = [...senses.keys()];
  const order = [
    ...positions.filter((position) => !secondary[position]),
    ...positions.filter((position) => secondary[position]),
  ];
  return order.some((position, index) => position !== index) ? order : null;
}

function inOrder(senses: readonly string[], order: Order | null): readonly string[] {
  return order ? order.flatMap((position) => senses[position] ?? []) : senses;
}

function separatorOf(line: string): string {
  return ['；', ' ; '].find((separator) => line.includes(separator)) ?? '; ';
}

/** Curated glosses are stored freely, so that their shape is not known. */
function curatedGloss(glosses: unknown, language: string): string {
  if (typeof glosses !== 'object' || glosses === null || Array.isArray(glosses)) return '';
  const gloss: unknown = Reflect.get(glosses, language);
  return typeof gloss === 'string' ? gloss.trim() : '';
}

const SECONDARY_SENSES: ReadonlyMap<string, readonly RegExp[]> = new Map([
  [
    'en',
    [
      /^(?:an? )?(?:(?:Japanese|Korean|Chinese) )?surname\b/i,
      /^(?:(?:old|archaic|ancient|erhua|Japanese|Korean|erroneous|unofficial|traditional|used as(?: a)?) )*variant of\b/i,
      /^abbr\.?(?:\s|$)/i,
      /^(?:see|see also|used in) \p{Script=Han}/u,
      /^(?:Taiwan |also )?pr\. ?\[/i,
      /^Taiwan pr\./i,
      /^(?:short|old) name for\b/i,
      /^\((?:old|archaic|classical|literary|dialect|Cantonese|physics|chemistry|math\.?|mathematics|geology|astronomy|computing|linguistics|anatomy|Buddhism|Taoism|TCM)\)/i,
    ],
  ],
  ['zh', [/^姓/, /(?:异体字|的简称|的缩写)$/]],
  ['zh-Hant', [/^姓/, /(?:異體字|的簡稱|的縮寫)$/]],
  ['ko', [/^성씨/, /이체자$/, /의\s*(?:줄임말|약칭)$/]],
  ['fr', [/^nom de famille\b/i, /\bvariante\b/i, /^(?:abréviation|forme abrégée) de/i]],
  ['es', [/^apellido\b/i, /\bvariante\b/i, /^(?:abreviatura|forma abreviada) de/i]],
]);
