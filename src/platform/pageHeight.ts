/** Higher than any article; frames within a page can send what they like. */
const LARGEST_HEIGHT = 100_000;

/** The height that a web page told of itself; null for anything else that it says. */
export function readPageHeight(message: string): number | null {
  const height = /^\d/.test(message) ? Number.parseInt(message, 10) : 0;
  return height > 0 && height <= LARGEST_HEIGHT ? height : null;
}
