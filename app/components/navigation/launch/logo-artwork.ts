/** The drawing is made in a square of this many units. */
export const LOGO_VIEW_BOX = 130;

/** The side of the logo while the app starts, in points. */
export const LAUNCH_LOGO_SIZE = 112;

export const LOGO_TILE_RADIUS = 34;

/** An open book is the roof of a gate, and in the gate somebody reads aloud. Each mark is a filled shape. */
export const LOGO_PARTS = {
  leftLeg:
    'M28 99.8V63.4A14.8 14.8 0 0 1 42.8 48.6Q49.9 48.6 61.3 58.5A3.8 3.8 0 0 1 56.2 64.3Q47.1 56.2 42.8 56.2A7.2 7.2 0 0 0 35.6 63.4V99.8A3.8 3.8 0 0 1 28 99.8Z',
  rightLeg:
    'M102.8 99.8V63.4A14.8 14.8 0 0 0 88 48.6Q80.9 48.6 69.5 58.5A3.8 3.8 0 0 0 74.6 64.3Q83.7 56.2 88 56.2A7.2 7.2 0 0 1 95.2 63.4V99.8A3.8 3.8 0 0 0 102.8 99.8Z',
  innerDots:
    'M60.2 72.2L55.4 73.6A2.4 2.4 0 0 1 54 69L58.8 67.6A2.4 2.4 0 0 1 60.2 72.2ZM71.6 67.6L76.4 69A2.4 2.4 0 0 1 75 73.6L70.2 72.2A2.4 2.4 0 0 1 71.6 67.6Z',
  innerBar: 'M53 80L55.1 95.1A3 3 0 0 1 49.1 95.9L47 80.8A3 3 0 0 1 53 80Z',
  innerBox:
    'M65 77.3H80.3A3 3 0 0 1 83.3 80.6L82 92.5A3 3 0 0 1 79.5 95.2L65.5 97.4A3 3 0 0 1 64.5 91.4L76.3 89.6L77 83.3H65A3 3 0 0 1 65 77.3Z',
  pageLow:
    'M31.7 35.4Q51.3 35.4 65 46Q78.9 35.4 98.8 35.4A3.6 3.6 0 0 1 98.8 42.6Q81.1 42.6 67.6 53.1Q65 55.1 62.4 53.1Q49.1 42.6 31.7 42.6A3.6 3.6 0 0 1 31.7 35.4Z',
  pageTop:
    'M42.5 27Q56.1 27 65 35.8Q74.3 27 88.4 27A3.4 3.4 0 0 1 88.4 33.8Q76.5 33.8 67.6 42.2Q65 44.6 62.4 42.2Q53.9 33.8 42.5 33.8A3.4 3.4 0 0 1 42.5 27Z',
};

export type LogoPart = keyof typeof LOGO_PARTS;

/** From the back to the front, and in the order of writing. */
export const LOGO_PART_NAMES: readonly LogoPart[] = [
  'leftLeg',
  'rightLeg',
  'innerDots',
  'innerBar',
  'innerBox',
  'pageLow',
  'pageTop',
];
