/** Of the narration's controls at the foot of an article; what floats above them keeps clear. */
export const DOCK_HEIGHT = 60;
