/**
 * An empty object, which the English pack returns as its articles section.
 */
export const articles = {};
