/**
 * An empty object, which the English pack returns as its auth section.
 */
export const auth = {};
