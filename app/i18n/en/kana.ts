export const kanaEn = {};
