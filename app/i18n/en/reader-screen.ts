export const readerEn = {};
