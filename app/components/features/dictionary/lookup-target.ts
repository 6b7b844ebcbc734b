import type { JapaneseInflection } from '@/components/shared/ruby/japanese-inflections';
import type { ReaderWordInfo } from '@/components/shared/ruby/reader-words';

/** What to look up for a tapped word. */
export interface LookupRequest {
  readonly text: string;
  /** The word as it stands in the text, when the lookup asks for another form. */
  readonly surface?: string;
  readonly reading: string;
  readonly inflections: readonly JapaneseInflection[];
  readonly functionWord: boolean;
}

/** A word whose meaning is asked for, and where it was tapped: in an article, or in a sentence of another text. */
export interface LookupTarget extends Partial<LookupRequest> {
  readonly text: string;
  readonly segmentId?: string;
  readonly sentence?: string;
  /** Offset of the word in the segment's text or the sentence, in UTF-16 units. */
  readonly start?: number;
}

/** Opens a word in the dictionary, with what the text tells of it. */
export type LookUpWord = (word: string, context?: Omit<LookupTarget, 'text'>) => void;

/** A word is looked up in its dictionary form, unless another text stands for it. */
export function lookupRequestFor(word: ReaderWordInfo, text = word.lemma || word.surface): LookupRequest {
  const { surface, reading, lemmaReading, inflections } = word;
  const functionWord = word.kind === 'function';
  return text === surface
    ? { text, reading, inflections: [], functionWord }
    : { text, surface, reading: lemmaReading, inflections, functionWord };
}

const MOST_AROUND = 150;

/** The sentence that the word at the offset stands in, behind the one before: はじめまして。マイクです is about no microphone. */
export function sentenceAt(text: string, offset: number): Required<Pick<LookupTarget, 'sentence' | 'start'>> {
  const near = text.slice(Math.max(0, offset - MOST_AROUND), offset);
  const [before = ''] = /(?:[^。！？!?\n]+[。！？!?\n]+)?[^。！？!?\n]*$/.exec(near) ?? [];
  const [after = ''] = /^[^。！？!?\n]*[。！？!?]*/.exec(text.slice(offset, offset + MOST_AROUND)) ?? [];
  return { sentence: before + after, start: before.length };
}
