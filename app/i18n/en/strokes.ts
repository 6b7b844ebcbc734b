export const strokesEn = {};
