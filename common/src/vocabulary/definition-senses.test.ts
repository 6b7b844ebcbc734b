/*
 * Checks how definition senses are told apart, ordered and shortened. The tables run from the
 * single sense, through whole records with several languages, to the gloss that a learner sees,
 * which builds on the other two steps.
 */
import { expect, it } from 'vitest';
import {
  type DefinitionsByLanguage,
  getLearnerVocabularyGloss,
  isSecondaryDefinitionSense,
  orderDefinitionSenses,
} from './definition-senses';

it.each([
  ['en', 'Surname', 'a Japanese surname', 'surnames of China'],
  ['en', 'used as a variant of 猫', 'old Japanese variant of 猫', 'invariant of a function'],
  ['en', 'abbr. for 日本', 'ABBR', 'abbreviated'],
  ['en', 'see also 猫', 'used in 猫舌', 'See 猫'],
  ['en', 'Taiwan pr. [mao1]', 'also pr.[mao1]', 'pr. mao'],
  ['en', 'old name for Tokyo', '(math.) ratio', '(mathematical) ratio'],
  ['zh', '姓', '国際連合的简称', '国際連合的簡稱'],
  ['zh-Hant', '姓李', '猫的異體字', '异体字'],
  ['ko', '성씨', '국제 연합의 약칭', '약칭'],
  ['fr', 'Nom de famille', 'ancienne variante de 猫', 'deux variantes'],
  ['es', 'apellido Li', 'Abreviatura de ONU', 'apellidos'],
  ['ja', '', '', '姓'],
])('in %s, "%s" and "%s" are secondary and "%s" is not', (language, one, other, main) => {
  const secondary = [one, other].filter(Boolean);
  // The added spaces show that a sense is trimmed before its patterns, many of them tied to the
  // start or end, are tried. Comparing the failures with an empty list names the senses that
  // broke.
  expect(secondary.filter((sense) => !isSecondaryDefinitionSense(` ${sense} `, language))).toEqual([]);
  expect(isSecondaryDefinitionSense(main, language)).toBe(false);
});

// English "surname Li", "plum" gives the order 1, 0. French with two senses follows it even though
// "variante" then comes first; Spanish with three falls back on its own patterns. In the second
// case the Chinese line has three pieces, so it too uses its own order.
it.each<[string, DefinitionsByLanguage, DefinitionsByLanguage]>([
  [
    'the English order holds where the count agrees, whatever the own patterns say',
    {
      zh: ['姓', '李子'],
      en: ['surname Li', 'plum'],
      fr: ['prune', 'variante'],
      es: ['ciruela', 'x', 'apellido'],
    },
    {
      zh: ['李子', '姓'],
      en: ['plum', 'surname Li'],
      fr: ['variante', 'prune'],
      es: ['ciruela', 'x', 'apellido'],
    },
  ],
  [
    'single lines follow it piece by piece and keep their separator',
    {
      en: ['surname Li', 'plum'],
      ko: ['성씨;자두'],
      zh: ['姓； 李子; 梅'],
      fr: ['nom ; prune'],
      es: ['Li；ciruela'],
    },
    {
      en: ['plum', 'surname Li'],
      ko: ['자두; 성씨'],
      zh: ['李子；梅；姓'],
      fr: ['prune ; nom'],
      es: ['ciruela；Li'],
    },
  ],
  [
    'without an English order each language has its own',
    { fr: ['variante de 猫', 'chat', 'variante de 描', 'minet'], en: ['surname; plum'] },
    { fr: ['chat', 'minet', 'variante de 猫', 'variante de 描'], en: ['surname; plum'] },
  ],
])('%s', (_, definitions, ordered) => {
  expect(orderDefinitionSenses(definitions)).toEqual(ordered);
  // Equality of objects ignores the order of their keys, so that is compared separately.
  expect(Object.keys(orderDefinitionSenses(definitions))).toEqual(Object.keys(definitions));
});

it.each<DefinitionsByLanguage>([
  { en: ['surname; plum'], zh: ['李子;姓'] },
  { en: ['surname Li', 'surname Lee'], zh: ['姓', '姓'] },
  {},
])('gives the record itself when nothing moves: %j', (definitions) => {
  // Identity, not equality: an unchanged record must not be copied.
  expect(orderDefinitionSenses(definitions)).toBe(definitions);
});

// A blank curated gloss or one of the wrong shape is passed over, while a usable one is trimmed
// but not cut at its semicolon. The stray closer in "a) cat; pet" must not push the depth below
// zero, or the cut would be missed.
it.each([
  [['plum (fruit; tree); stone fruit'], undefined, 'plum (fruit; tree)'],
  [['surname Li', ' plum；tree'], { fr: 'prune', en: '  ' }, 'plum'],
  [['a) cat; pet'], ['x'], 'a) cat'],
  [['cat（pet; animal'], null, 'cat（pet; animal'],
  [['cat'], { en: ' kitty; cat ' }, 'kitty; cat'],
  [[], undefined, ''],
])('shows of %j with %j the gloss "%s"', (en, learnerGloss, gloss) => {
  expect(getLearnerVocabularyGloss({ en }, 'en', { learnerGloss })).toBe(gloss);
});
