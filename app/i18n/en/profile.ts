export const profileEn = {};
