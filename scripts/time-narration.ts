import { writeFileSync } from 'node:fs';
import { loadContent } from '../server/src/content/load-content';
import { loadDictionary } from '../server/src/dictionary/dictionary';
import { KNOWN_TIMES_FILE } from '../server/src/speech/known-times';
import { readAloud } from '../server/src/speech/narration';
import { timesKey } from '../server/src/speech/speech';
import type { SpeechOrder, SpeechResult } from '../server/src/speech/speech-orders';
import { VOICE_SOUNDS } from '../server/src/speech/voice-sounds';
import { createWorkThread } from '../server/src/threads/work-thread';

// Speaks every story once and keeps when each word is said:
//   npx tsx scripts/time-narration.ts

const { stories } = await loadContent();
const dictionary = await loadDictionary();
const thread = createWorkThread<SpeechOrder, SpeechResult>(
  new URL('../server/src/speech/speech-worker.mjs', import.meta.url),
);
const lines: string[] = [];
for (const story of stories) {
  for (const segment of story.versions.flatMap(({ segments }) => segments)) {
    const { utterance, voice } = readAloud(dictionary, story, segment);
    const sound = VOICE_SOUNDS[voice];
    const { times } = await thread.run({ utterance, voice: sound, wants: 'times' });
    const words = times.words.map(({ text, startTimeMs, endTimeMs }) => [text, startTimeMs, endTimeMs]);
    lines.push(`"${timesKey(utterance, sound)}": ${JSON.stringify([times.durationMs, ...words])}`);
  }
}
await thread.close();
writeFileSync(KNOWN_TIMES_FILE, `{\n${lines.join(',\n')}\n}\n`);
console.log(`${lines.length} texts timed`);
