export const vocabularyExtrasEn = {};
