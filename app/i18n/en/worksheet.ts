export const worksheetEn = {};
