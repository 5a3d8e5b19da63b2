const LONGEST = 3;

/** A text so short that it is shown large: nearly always a few emoji. */
export function isShortEmojiReaction(text: string): boolean {
  const { length } = Array.from(text);
  return length > 0 && length <= LONGEST;
}
