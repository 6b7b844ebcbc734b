/** Wide enough for a post's column on any screen. */
export const EMBED_PICTURE_WIDTH = 960;
