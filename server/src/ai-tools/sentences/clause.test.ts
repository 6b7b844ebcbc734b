import { expect, test } from 'vitest';
import { type ActionClause, inTense, joinPast, UNTOLD } from './clause';
import { loadLexicon } from './lexicon';

const { verbs } = await loadLexicon();

test.each([
  ['買う', '買って', '買ったり'],
  ['待つ', '待って', '待ったり'],
  ['撮る', '撮って', '撮ったり'],
  ['借りる', '借りて', '借りたり'],
  ['見る', '見て', '見たり'],
  ['読む', '読んで', '読んだり'],
  ['遊ぶ', '遊んで', '遊んだり'],
  ['書く', '書いて', '書いたり'],
  ['行く', '行って', '行ったり'],
  ['泳ぐ', '泳いで', '泳いだり'],
  ['話す', '話して', '話したり'],
])('%s leads over as %s and %s', (word, and, such) => {
  const verb = verbs.find((known) => known.word === word);
  if (!verb) throw new Error(`The lexicon has no ${word}`);
  const none = { times: [], companions: [], objects: [], place: null, vehicle: null, receiver: null };
  const clause: ActionClause = { ...UNTOLD, ...none, adjective: null, tense: 'past', verb };
  const text = inTense(verb, 'past');
  expect([joinPast(text, 'and', clause), joinPast(text, 'such', clause)]).toEqual([and, such]);
});
