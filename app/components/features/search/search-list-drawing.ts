const END_REACHED_SHARE = 0.4;

export const searchListReach = (height: number): number => height * END_REACHED_SHARE;

/** How lists of results are drawn and answer the keyboard. */
export const SEARCH_LIST_DRAWING = {
  initialNumToRender: 12,
  maxToRenderPerBatch: 10,
  windowSize: 9,
  onEndReachedThreshold: END_REACHED_SHARE,
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
} as const;

export const SEARCH_LIST_CONTENT_STYLE = { paddingTop: 8, paddingBottom: 40 };
