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

export const NARRATIVE_STRATEGY_LABELS: Readonly<Record<(typeof NARRATIVE_STRATEGIES)[number], string>> = {
  chronological: 'Chronological',
  outcome_first: 'Outcome first',
  summary_then_scene: 'Summary, then key scene',
  question_led: 'Question-led',
  character_focus: 'Character focus',
};
