/*
 * Runs explainWords on whole sentences with the actual tokenizer and dictionary, so a change in
 * either can fail a row here. The tables check meanings with their turns, which sense of と is
 * chosen, and the あり that only denies.
 */
import { expect, test } from 'vitest';
import { tokenizeJapanese } from '../../content/analysis/tokenize-japanese';
import { loadDictionary } from '../../dictionary/dictionary';
import { explainWords } from './explain-words';

const dictionary = await loadDictionary();

test.each([
  [
    '写真を撮らないでください。',
    '撮らないでください',
    'not to take, please',
    'ne pas prendre, s’il vous plaît',
  ],
  ['肉を食べません。', '食べません', 'not to eat', 'ne pas manger'],
  ['日本に行きたくない。', '行きたくない', 'not to want to go', 'ne pas vouloir aller'],
  ['漢字が読めません。', '読めません', 'not to be able to read', 'ne pas pouvoir lire'],
  ['来られない。', '来られない', 'not to be able to come', 'ne pas pouvoir venir'],
  ['先生に褒められました。', '褒める', 'to praise', 'féliciter'],
  ['高くないです。', '高くないです', 'not high', 'pas haut'],
  ['私は医者じゃありません。', '医者じゃありません', 'not doctor', 'pas médecin'],
  ['ここは静かではなかった。', '静かではなかった', 'not quiet', 'pas calme'],
  ['ここは、いつも静かです。', '静か', 'quiet', 'calme'],
  // Who asks so doesn't deny.
  ['一緒に行きませんか。', '行く', 'to go', 'aller'],
  ['手伝ってくれませんか。', '手伝ってくれません', 'to help, please', 'aider, s’il vous plaît'],
  ['もう行かなきゃ。', '行かなきゃ', 'to have to go', 'devoir aller'],
  ['触るな。', '触るな', 'not to touch', 'ne pas toucher'],
  ['学校に行かなければなりません。', 'ならない', 'must', 'il faut'],
])('%s ends with %s: %s', async (text, form, english, french) => {
  const tokens = await tokenizeJapanese(text, []);
  // Each row is about the last word that has a meaning and isn't a particle. In 行かなければなりません that
  // is ならない, which says “must” for both.
  const last = (language: 'en' | 'fr') =>
    explainWords(dictionary, tokens, language).findLast(
      ({ meaning, isParticle }) => meaning !== '' && !isParticle,
    );
  // The form stays the dictionary form, as in 褒める, unless a turn has changed the meaning, as in
  // 食べません.
  expect(last('en')).toMatchObject({ form, meaning: english });
  expect(last('fr')).toMatchObject({ form, meaning: french });
});

// After a noun the next verb decides: 言う is in NAMING and makes a quotation, while 話す and 遊ぶ
// don't.
test.each([
  ['祖母と話しました。', 'and, with'],
  ['犬と遊びます。', 'and, with'],
  ['マイクと言います。', 'that (quotes what is said or thought)'],
  ['「はい」と答えました。', 'that (quotes what is said or thought)'],
  ['行くと言いました。', 'that (quotes what is said or thought)'],
])('in %s と means %s', async (text, meaning) => {
  const words = explainWords(dictionary, await tokenizeJapanese(text, []), 'en');
  expect(words.find(({ word }) => word.surface === 'と')?.note).toBe(`と: ${meaning}`);
});

test.each(['学生じゃありません。', '学生ではありません。'])('the あり of %s only denies', async (text) => {
  const words = explainWords(dictionary, await tokenizeJapanese(text, []), 'en');
  // For a verb inside a denial the note is looked up under ない, not under ある.
  expect(words.find(({ word }) => word.surface === 'ありません')?.note).toBe('ありません: “not”');
});
