export const dropFullStop = (text: string) => text.trim().replace(/\.$/, '');

/** Several texts of members in one line, the last without a full stop. "Say hi!" has its mark already. */
export function joinSentences(texts: readonly string[]): string {
  return texts
    .map(dropFullStop)
    .filter(Boolean)
    .join('. ')
    .replace(/([!?…])\. /g, '$1 ');
}
