/** The handles of a curve, as CSS has them. */
export type EaseCurve = readonly [number, number, number, number];

export const EASE_IN_OUT: EaseCurve = [0.455, 0.03, 0.515, 0.955];
export const EASE_OUT: EaseCurve = [0, 0, 0.58, 1];
export const EASE_OUT_CUBIC: EaseCurve = [0.215, 0.61, 0.355, 1];
