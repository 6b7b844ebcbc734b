/** Why a learner's reading level changed. */
export const LEVEL_CHANGE_SOURCES = [
  'manual',
  'suggestion',
  'undo',
  'revert',
  'test_sync',
  'inferred_confirm',
] as const;

export type LevelChangeSource = (typeof LEVEL_CHANGE_SOURCES)[number];

/**
 * `levelSuggestionKey` files `challenge` and `suggest_up` both under "up", as it would any new
 * kind that it does not name.
 */
export const LEVEL_SUGGESTION_KINDS = [
  'challenge',
  'suggest_up',
  'suggest_down',
  'confirm_inferred',
] as const;

export type LevelSuggestionKind = (typeof LEVEL_SUGGESTION_KINDS)[number];
