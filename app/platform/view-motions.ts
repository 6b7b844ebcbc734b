/** How a view swells and then sinks, each for so long. */
export const BREATH = { halfMs: 900, scale: 1.08 };

/** How a placeholder brightens and then fades, each for so long, and where it rests. */
export const PULSE = { halfMs: 850, restOpacity: 0.55 };
