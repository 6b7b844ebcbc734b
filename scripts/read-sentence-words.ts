import { JLPT_LEVELS } from '@wendle/common';
import { type Clause, inTense, joinPast, moodOf, UNTOLD } from '../server/src/ai-tools/sentences/clause';
import { CLOSING_TEXTS } from '../server/src/ai-tools/sentences/closings';
import { AT_LAST, BUT, THEN } from '../server/src/ai-tools/sentences/connections';
import { findWord } from '../server/src/ai-tools/sentences/find-roles';
import { loadLexicon, SENTENCE_TOKENS_FILE } from '../server/src/ai-tools/sentences/lexicon';
import { isActivity } from '../server/src/ai-tools/sentences/scenes';
import { openTokenBook } from '../server/src/content/token-book';
import { loadDictionary } from '../server/src/dictionary/dictionary';

// Keeps the tokens of all that sentences are put together from, after a change to `sentence-words/`:
//   npx tsx scripts/read-sentence-words.ts

const lexicon = await loadLexicon();
const dictionary = await loadDictionary();
const texts = new Set(['私', '、', '。', ...CLOSING_TEXTS]);
for (const { ja } of [AT_LAST, BUT, ...THEN]) texts.add(ja);

/** As it leads to another clause, or ends a list. Only how it was has a "but" behind it. */
function addJoined(text: string, clause: Clause) {
  const joints = isActivity(clause)
    ? (['and', 'such'] as const)
    : moodOf(clause) === 'bad'
      ? (['but'] as const)
      : [];
  for (const joint of joints) {
    const joined = joinPast(text, joint, clause);
    texts.add(`${joined}、`);
    if (joint === 'such') texts.add(`${joined}しました`);
  }
}

for (const episode of new Set([...lexicon.episodes.values()].flat())) {
  texts.add(episode.source);
  addJoined(episode.chunks.at(-1) ?? '', { ...UNTOLD, episode, times: [], tense: 'past' });
}

const { times, people, places, vehicles, things, adjectives, verbs } = lexicon;
const known = [times, people, places, vehicles, things, adjectives, verbs].flat().map(({ word }) => word);
const listed = JLPT_LEVELS.flatMap(dictionary.ofLevel).map(({ written }) => written);
const nothing = { companions: [], place: null, vehicle: null, receiver: null, adjective: null, objects: [] };
for (const word of new Set([...known, ...listed])) {
  // A word is written as it was picked.
  for (const role of findWord(lexicon, dictionary, word).roles) {
    if (role.kind !== 'verb') {
      texts.add(word);
      continue;
    }
    const { item: verb } = role;
    const past = inTense(verb, 'past');
    texts.add(past).add(verb.polite);
    addJoined(past, { ...UNTOLD, ...nothing, verb, times: [], tense: 'past' });
  }
}

const book = await openTokenBook(SENTENCE_TOKENS_FILE);
for (const text of [...texts].sort()) await book.read({ text, line: 1 });
await book.close();
console.log(`${texts.size} texts read`);
