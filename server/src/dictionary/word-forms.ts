import type { PrimaryLanguageCode } from '@wendle/common';

/**
 * The word of which a text may be a form, as meanings have it: "ate" is "eat", and "étudiante" "étudiant". What these
 * rules make of other words is no word, and finds nothing.
 */
export function inBasicForm(text: string, language: PrimaryLanguageCode): string[] {
  if (language === 'en') return verbsOf(text);
  const ends = MASCULINE[language] ?? [];
  return ends.flatMap(([end, instead]) =>
    text.endsWith(end) && text.length > end.length + 2
      ? text.slice(0, text.length - end.length) + instead
      : [],
  );
}

function verbsOf(text: string): string[] {
  const irregular = IRREGULAR_VERBS.get(text);
  if (irregular) return [irregular];
  const [, stem = ''] = /^([a-z]{2,})(?:ed|ing)$/.exec(text) ?? [];
  if (stem === '') return [];
  // "studied", "dancing", "stopped"
  return [stem, stem.replace(/i$/, 'y'), `${stem}e`, stem.replace(/([b-df-hj-np-tv-z])\1$/, '$1')];
}

const IRREGULAR_VERBS = new Map(
  `be was were been, become became, begin began begun, break broke, bring brought, build built, buy bought, catch caught,
  choose chose chosen, come came, do did done, draw drew drawn, drink drank drunk, drive drove driven, eat ate eaten,
  fall fell fallen, feel felt, fly flew flown, forget forgot forgotten, get got gotten, give gave given, go went gone,
  grow grew grown, have had, hear heard, hold held, keep kept, know knew known, lend lent, lose lost, make made,
  meet met, pay paid, ride rode ridden, rise rose risen, run ran, say said, see saw seen, sell sold, send sent, sing sang sung,
  sit sat, sleep slept, speak spoke spoken, spend spent, stand stood, steal stole stolen, swim swam swum, take took taken,
  teach taught, tell told, think thought, throw threw thrown, understand understood, wake woke woken, wear wore worn,
  win won, write wrote written, die dying, lie lying`
    .split(/,\s+/)
    .flatMap((forms) => {
      const [verb = '', ...others] = forms.split(' ');
      return others.map((form): [string, string] => [form, verb]);
    }),
);

/** Without accents, as texts are compared. */
const MASCULINE: Partial<Record<PrimaryLanguageCode, readonly (readonly [end: string, instead: string])[]>> =
  {
    fr: [
      ['e', ''],
      ['euse', 'eur'],
      ['euse', 'eux'],
      ['trice', 'teur'],
      ['enne', 'en'],
      ['onne', 'on'],
      ['elle', 'el'],
      ['ive', 'if'],
    ],
    es: [
      ['a', 'o'],
      ['as', 'os'],
      ['a', ''],
    ],
  };
