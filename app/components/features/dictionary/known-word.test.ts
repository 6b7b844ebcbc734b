import type { LemmaMatch, Lookup, VocabularyDetail } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { describeKnownWord, wordToAsk } from './known-word';

const entry = (written: string, reading: string): LemmaMatch => ({
  written,
  reading,
  definitionEn: `meaning of ${written}`,
});

test.each([
  ['a verb for what one can do', { text: '乗れる' }, entry('乗る', 'のる'), false, '乗る', 'のる'],
  [
    'nothing else on a word’s own page',
    { text: 'わかる' },
    entry('分かる', 'わかる'),
    false,
    'わかる',
    undefined,
  ],
  [
    'the dictionary’s spelling in an article',
    { text: 'わかる', reading: 'わかる' },
    entry('分かる', 'わかる'),
    true,
    '分かる',
    'わかる',
  ],
  [
    'the word itself when nobody knows it',
    { text: '推し活', reading: '推し活' },
    null,
    true,
    '推し活',
    undefined,
  ],
])('asks for %s', (_, target, found, isArticle, text, reading) => {
  expect(wordToAsk(target, found, isArticle)).toMatchObject({ text, reading });
});

test('what the lookup answers holds over what was known before', () => {
  const target = { text: '乗れる', surface: '乗れます' };
  const asked = wordToAsk(target, entry('乗る', 'のる'), true);
  const detail = { reading: 'のる', definitionEn: 'to get on' } as VocabularyDetail;
  const lookup = { definitionEn: 'to ride', reading: 'のる', readingSource: 'context' } as Lookup;
  const describe = (known: { lookup?: Lookup; detail?: VocabularyDetail }) =>
    describeKnownWord(
      target,
      { asked, local: undefined, lookup: undefined, detail: undefined, ...known },
      'en',
    );
  expect(describe({ detail })).toMatchObject({ meaning: 'meaning of 乗る', surface: '乗れます' });
  expect(describe({ detail, lookup })).toMatchObject({ meaning: 'to ride', mainReading: 'のる' });
});
