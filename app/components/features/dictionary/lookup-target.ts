import type { JapaneseInflection } from '@/components/shared/ruby/japanese-inflections';

/** What to look up for a tapped word. */
export interface LookupRequest {
  readonly text: string;
  /** The word as it stands in the text, when the lookup asks for another form. */
  readonly surface?: string;
  readonly reading: string;
  readonly inflections: readonly JapaneseInflection[];
  readonly functionWord: boolean;
}

/** A word whose meaning is asked for, and where in an article it was tapped. */
export interface LookupTarget extends Partial<LookupRequest> {
  readonly text: string;
  readonly segmentId?: string;
  /** Offset of the word in the segment's text, in UTF-16 units. */
  readonly start?: number;
}
