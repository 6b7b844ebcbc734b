const VERB_ENDINGS = 'うくぐすつぬぶむる';
const ABLE_ENDINGS = 'えけげせてねべめれ';

/** The verb that can be done: 乗る for 乗れる, のる for のれる. Null for a text that ends otherwise. */
export function baseOfPotential(text: string): string | null {
  const [, stem = '', ending = ''] = /^(.+)([えけげせてねべめれ])る$/.exec(text) ?? [];
  const base = VERB_ENDINGS[ABLE_ENDINGS.indexOf(ending)];
  return stem !== '' && base ? `${stem}${base}` : null;
}

/** The verb that says that one can: 乗れる for 乗る. The text ends as such verbs do. */
export const potentialOf = (verb: string): string => `${ableStem(verb)}る`;

/** Whether a form of the verb says that one can: 乗れた does for 乗る, but neither 乗れば nor 乗れ. */
export function saysPotential(form: string, verb: string): boolean {
  const stem = ableStem(verb);
  return verb.length > 1 && form.startsWith(stem) && /^[^ば]/.test(form.slice(stem.length));
}

const ableStem = (verb: string): string =>
  `${verb.slice(0, -1)}${ABLE_ENDINGS[VERB_ENDINGS.indexOf(verb.slice(-1))]}`;
