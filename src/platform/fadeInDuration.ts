/** Milliseconds in which pictures, and what stands on them, appear. */
export const FADE_IN_DURATION = 150;
