import * as Font from 'expo-font';

/** Whether texts in this family are drawn with its own face. The faces are part of the installed app. */
export const isFontLoaded = (family: string): boolean => Font.isLoaded(family);

/** Fetches what a face needs for a text that is about to be drawn. The faces are part of the installed app. */
export const prepareFont = (_family: string, _text: string): void => {};
