/** The rules by which an article's versions are written; stored with each version. */
export const ARTICLE_GENERATION_POLICY = 'short-reading-v1';

/** The form of a generation plan; a plan of an older form counts as having none. */
export const ARTICLE_PLAN_REVISION = 'progressive-learning-v6';

export const NARRATIVE_STRATEGIES = [
  'chronological',
  'outcome_first',
  'summary_then_scene',
  'question_led',
  'character_focus',
] as const;
