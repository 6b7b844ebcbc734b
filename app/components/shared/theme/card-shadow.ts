import { lightColors } from './theme';

/** Lifts the cards of articles and posts a little off the page. */
export const cardShadow = { boxShadow: `0 2px 8px ${lightColors.ink}0F` };
