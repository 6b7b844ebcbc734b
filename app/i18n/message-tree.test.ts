/*
 * Tests the merge in both halves: at run time, how a partial or misfitting overlay falls back to
 * English, and at compile time, which translations the types refuse. Both halves share the small
 * `english` tree, which has one leaf of each kind: text, function, list and record.
 */
import { expect, test } from 'vitest';
import { type MessagesLike, mergeMessages } from './message-tree';

const english = {
  title: 'Title',
  due: (count: number) => (count === 1 ? '1 word' : `${count} words`),
  daily: [{ title: 'One' }, { title: 'Two' }],
  gate: { title: 'Sign in', detail: 'It is free.' },
};

/**
 * It compiles though `due` ignores the count and `daily` has one item to English's two: fewer
 * parameters are assignable, and a list's length isn't part of its type.
 */
const french = { title: 'Titre', due: () => 'mots', daily: [{ title: 'Un' }], gate: english.gate };

test.each([
  ['a translated text', { title: 'Titre' }, { title: 'Titre' }],
  ['an empty text', { title: '' }, {}],
  ['a text of white space only', { title: ' \u00a0\u3000\n' }, {}],
  ['a text over a function', { due: 'mots' }, {}],
  ['a function over a text', { title: () => 'Titre' }, {}],
  ['a function over a function', { due: french.due }, { due: french.due }],
  ['a shorter list', { daily: [{ title: 'Un' }] }, { daily: [{ title: 'Un' }] }],
  ['an empty list', { daily: [] }, {}],
  ['a record over a list', { daily: { 0: { title: 'Un' } } }, {}],
  [
    'one text of a record',
    { gate: { title: 'Connexion' } },
    { gate: { title: 'Connexion', detail: 'It is free.' } },
  ],
  ['a text over a record', { gate: 'Connexion' }, {}],
  ['an unknown key', { other: 'Autre', gate: { other: 'Autre' } }, {}],
  ['nothing', undefined, {}],
])('%s is laid over English leaf by leaf', (_, overlay, changed) => {
  const merged = mergeMessages(english, overlay);
  // `changed` names only the top-level keys that should differ, so `{}` means that the overlay was
  // refused whole.
  expect(merged).toEqual({ ...english, ...changed });
  // `toEqual` ignores the order of keys and those that hold undefined; this line checks both.
  expect(Object.keys(merged)).toEqual(Object.keys(english));
});

test('the types hold every locale to the English leaves', () => {
  type Pack = MessagesLike<typeof english>;
  const { title: _, ...withoutTitle } = french;
  const packs: Pack[] = [
    french,
    // @ts-expect-error a leaf is missing
    withoutTitle,
    // @ts-expect-error a text where English has a function
    { ...french, due: 'mots' },
    // @ts-expect-error a function that wants more values than English has
    { ...french, due: (count: number, other: number) => `${count} ${other}` },
    // @ts-expect-error a function that takes another kind of value
    { ...french, due: (count: string) => count },
    // @ts-expect-error a leaf that English lacks
    { ...french, subtitle: 'Sous-titre' },
  ];
  expect(packs).toHaveLength(6);
});
