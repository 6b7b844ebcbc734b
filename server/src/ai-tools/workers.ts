import { alignAudioCues, audioVoice, readingOfStoredTokens } from '@wendle/common';
import type { Analyser } from '../content/analysis/analyser';
import type { Content } from '../content/load-content';
import type { ExampleSentence } from '../content/read-examples';
import type { Database } from '../database/open-database';
import type { Dictionary } from '../dictionary/dictionary';
import type { Speech } from '../speech/speech';
import { alignMeanings } from './comparison/align-meanings';
import type { KnownTexts } from './comparison/known-texts';
import { makeComparison } from './comparison/make-comparison';
import { buildText } from './sentences/build-text';
import { speakText } from './speak-text';
import type { Workers } from './tool-jobs';
import { ToolFailure, type ToolWork } from './tool-work';

export interface Workshop {
  database: Database;
  analyser: Analyser;
  dictionary: Dictionary;
  speech: Speech;
  knownTexts: KnownTexts;
  content: Content;
  sentences: readonly ExampleSentence[];
}

export function createWorkers(workshop: Workshop): Workers {
  const { analyser, dictionary, knownTexts } = workshop;

  const speak = async (userId: string, text: string, voiceId: string) => {
    const voice = audioVoice(voiceId);
    if (!voice) throw new ToolFailure('VOICE_UNAVAILABLE');
    const built = await findBuiltText(workshop.database, userId, text);
    const tokens = built?.morphemes ?? (await analyser.read(text));
    return { built, tokens, ...(await speakText(workshop, { text, tokens }, voice.id)) };
  };

  return {
    async audio({ userId, input: { text, voiceId } }) {
      const { tokens, wordTimings, durationMs, sound } = await speak(userId, text, voiceId);
      return { output: { wordTimings, durationMs, reading: readingOfStoredTokens(tokens) }, sound };
    },

    async comparison({ userId, input: { text, voiceId, targetLanguage } }) {
      const { built, tokens, wordTimings, durationMs, sound } = await speak(userId, text, voiceId);
      const cues = alignAudioCues(
        text,
        wordTimings.map(({ text, startTimeMs, endTimeMs }) => ({ text, startTimeMs, endTimeMs })),
        durationMs,
      );
      // As people wrote it, or as it was built for the learner; else only what the words mean.
      const aligned =
        knownTexts.translate(text, targetLanguage) ??
        built?.alignments.find(({ language }) => language === targetLanguage) ??
        alignMeanings(dictionary, { text, tokens }, targetLanguage);
      return { output: { comparison: makeComparison({ text, tokens }, aligned, cues) }, sound };
    },

    sentence: async (job) => ({ output: await buildText(workshop, job) }),
  };
}

type BuiltText = ToolWork['sentence']['output'];

async function findBuiltText(database: Database, userId: string, text: string): Promise<BuiltText | null> {
  const jobs = await database
    .selectFrom('toolJob')
    .select('output')
    .where('userId', '=', userId)
    .where('tool', '=', 'sentence')
    .where('status', '=', 'succeeded')
    .where('isDeleted', '=', 0)
    .execute();
  for (const { output } of jobs) {
    const built: BuiltText | null = output === null ? null : JSON.parse(output);
    if (built?.text === text) return built;
  }
  return null;
}
