export const widgetsEn = {};
