/** A place in a team as somebody typed it; null for none. */
export const parseDisplayPosition = (typed: unknown): number | null => Math.floor(Number(typed)) || null;
