import type { LookupRequest } from '@/components/features/reader/word/lookup-request';

/** A word whose meaning is asked for, and where in an article it was tapped. */
export interface LookupTarget extends Partial<LookupRequest> {
  readonly text: string;
  readonly segmentId?: string;
  /** Offset of the word in the segment's text, in UTF-16 units. */
  readonly start?: number;
}
