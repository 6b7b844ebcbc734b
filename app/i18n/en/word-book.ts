export const wordBook = {};
