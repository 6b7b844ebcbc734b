/**
 * An empty object, which the English pack returns as its blog section.
 */
export const blog = {};
