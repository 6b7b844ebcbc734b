/** In place of a colour library: a browser understands every colour that its own styles tell, so none is rewritten. */
export const parse = (_color: string): undefined => undefined;
