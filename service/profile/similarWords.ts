import { isOneSlipAway } from '@/core/texts/isOneSlipAway';

/** Shorter words are too often one letter from another. */
const MIN_LENGTH = 4;

/** Whether some word of the text is the one looked for, give or take a slip of the finger. */
export function hasSimilarWord(text: string, wanted: string): boolean {
  if (text.includes(wanted)) return true;
  return (
    wanted.length >= MIN_LENGTH && text.split(/[^\p{L}\p{N}]+/u).some((word) => isOneSlipAway(word, wanted))
  );
}
