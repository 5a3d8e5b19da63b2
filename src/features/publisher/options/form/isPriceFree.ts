/** Whether a typed price asks for nothing; a text that is no number does not say so. */
export function isPriceFree(text: string): boolean {
  return Number(text) === 0;
}
