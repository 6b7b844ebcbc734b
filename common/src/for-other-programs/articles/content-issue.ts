/** "review" keeps a text from being published; "warning" is advice. */
export type IssueSeverity = 'review' | 'warning';

/** What a check finds in a written or generated text. */
export type ContentIssue = {
  readonly code: string;
  readonly severity: IssueSeverity;
  /** Says what to change, to an editor and to the model that rewrites the text. */
  readonly message: string;
  /** A rewrite would mend it. */
  readonly repairSuggested?: true;
};
