import type { TextPart } from '@/features/rich-text/mentions/mentionMarkup';
import type { MentionPartType } from '@/features/rich-text/mentions/mentionPartTypes';

type Part = TextPart<MentionPartType>;

/** A mention as it is stored. Brackets in a name would end it early, and name somebody else. */
export function createMention({ name, slug }: { readonly name: string; readonly slug: string }): string {
  const safeName = name.replace(/[[\]()]/g, '').trim();
  return `@[${safeName || slug}](${slug})`;
}

/** What was typed so far of a mention, and where it stands in the shown text. */
interface MentionQuery {
  readonly keyword: string;
  readonly start: number;
  readonly end: number;
}

/** An "@" at the start of a word; after it a name, which may have two words. */
const QUERY = /(?:^|\s)@((?:[^\s@]+(?: [^\s@]*)?)?)$/;

export function findMentionQuery(parts: readonly Part[], caret: number): MentionQuery | null {
  let start = 0;
  for (const { text, partType } of parts) {
    const end = start + text.length;
    if (caret <= end) {
      const keyword = partType ? undefined : QUERY.exec(text.slice(0, caret - start))?.[1];
      return keyword === undefined ? null : { keyword, start: caret - keyword.length - 1, end: caret };
    }
    start = end;
  }
  return null;
}

/** The stored text after the shown one was edited. A mention that the edit went into becomes plain text. */
export function editShownText(parts: readonly Part[], shown: string): string {
  const before = parts.map(({ text }) => text).join('');
  const [start, end] = findEdit(parts, before, shown);
  const inserted = shown.slice(start, shown.length - (before.length - end));
  return getStoredText(parts, 0, start) + inserted + getStoredText(parts, end, before.length);
}

export function replaceShownText(parts: readonly Part[], start: number, end: number, stored: string): string {
  return getStoredText(parts, 0, start) + stored + getStoredText(parts, end, Infinity);
}

/** Of equal letters side by side nobody can tell which one was typed: the one that leaves the mentions whole. */
function findEdit(parts: readonly Part[], before: string, after: string): [start: number, end: number] {
  const longest = Math.min(before.length, after.length);
  let prefix = 0;
  while (prefix < longest && before[prefix] === after[prefix]) prefix += 1;
  let suffix = 0;
  while (suffix < longest && before.at(-1 - suffix) === after.at(-1 - suffix)) suffix += 1;

  const early: [number, number] = [Math.min(prefix, longest - suffix), before.length - suffix];
  const late: [number, number] = [prefix, before.length - Math.min(suffix, longest - prefix)];
  return countBrokenMentions(parts, ...early) < countBrokenMentions(parts, ...late) ? early : late;
}

function countBrokenMentions(parts: readonly Part[], start: number, end: number): number {
  let position = 0;
  return parts.filter(({ text, partType }) => {
    const from = position;
    position += text.length;
    return partType && start < position && end > from;
  }).length;
}

/** The stored form of a piece of the shown text; a mention that is only partly in it is plain text. */
function getStoredText(parts: readonly Part[], start: number, end: number): string {
  let position = 0;
  return parts
    .map(({ text, data }) => {
      const from = Math.max(0, start - position);
      const to = Math.max(0, end - position);
      position += text.length;
      const isWhole = from === 0 && to >= text.length;
      return data && isWhole ? `@[${data.name}](${data.id})` : text.slice(from, to);
    })
    .join('');
}
