import { toTitleCase } from '@/core/texts/strings';

/** A name as it should be stored. Whoever began each word with a capital wrote it on purpose. */
export function capitalizeName(text: string): string {
  const isWritten = text.split(/\s+/).every(([first = '']) => first === first.toUpperCase());
  return isWritten ? text : toTitleCase(text);
}
