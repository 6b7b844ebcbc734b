export const errorBoundary = {};
