import type {
  ComparisonJob,
  ContractInputs,
  SentenceOutput,
  SpokenWordTiming,
} from '@wendle/common/contract';
import type { Translations } from '../content/translations';
import type { AlignedTranslation } from './comparison/aligned-translation';

/** What each tool is asked for and what it makes, as its jobs keep them. */
export interface ToolWork {
  audio: {
    input: { text: string; voiceId: string };
    output: { wordTimings: SpokenWordTiming[]; reading: string; durationMs: number };
  };
  sentence: {
    input: Omit<ContractInputs['app']['sentenceBuilder']['generate'], 'requestId' | 'via'>;
    output: SentenceOutput & {
      /** In every language, so that the text can be compared with each. */
      alignments: AlignedTranslation[];
      /** For practices that take one at a time. */
      sentences: { text: string; translations: Translations }[];
    };
  };
  comparison: {
    input: { text: string; voiceId: string; targetLanguage: ComparisonJob['input']['targetLanguage'] };
    output: NonNullable<ComparisonJob['output']>;
  };
}

export type ToolName = keyof ToolWork;

export interface Made<Output> {
  output: Output;
  sound?: Uint8Array;
}

/** Work that can't be done, with the code that tells the learner why. */
export class ToolFailure extends Error {}
