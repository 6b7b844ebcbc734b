/**
 * An empty object, from which the English pack reads several sections.
 */
export const habitEn = {};
