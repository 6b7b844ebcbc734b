/** How lists of results are drawn and answer the keyboard. */
export const SEARCH_LIST_DRAWING = {
  initialNumToRender: 12,
  maxToRenderPerBatch: 10,
  windowSize: 9,
  onEndReachedThreshold: 0.4,
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
} as const;

export const SEARCH_LIST_CONTENT_STYLE = { paddingTop: 8, paddingBottom: 40 };
