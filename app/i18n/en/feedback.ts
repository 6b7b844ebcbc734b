export const feedbackEn = {};
