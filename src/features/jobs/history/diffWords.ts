import { diffWords as compareWords } from 'diff/lib/diff/word.js';

export interface TextRun {
  readonly text: string;
  readonly change: 'same' | 'added' | 'removed';
}

/** Members write the texts: no two of them may hold up the app. */
const LONGEST_MS = 200;

/** What a new text keeps, adds and leaves out, in the order of reading. */
export function diffWords(oldText: string, newText: string): TextRun[] {
  const runs = compareWords(oldText, newText, { timeout: LONGEST_MS }) ?? [
    { value: oldText, removed: true, added: false },
    { value: newText, removed: false, added: true },
  ];
  return runs
    .filter(({ value }) => value)
    .map(({ value, added, removed }) => ({
      text: value,
      change: added ? 'added' : removed ? 'removed' : 'same',
    }));
}
