import { matchAll } from '@/core/texts/strings';

/** A mention within a text. */
export interface Mention {
  readonly trigger: string;
  readonly name: string;
  /** The profile's slug. */
  readonly id: string;
}

export interface TextPart<TPartType> {
  /** What is shown: a mention is its trigger and its name. */
  readonly text: string;
  /** Absent for plain text. */
  readonly partType?: TPartType;
  readonly data?: Mention;
}

/** "@[Ana Prado](ana)". A name may hold square brackets of its own. */
const MENTION = /(@)\[((?:[^[\]]|\[[^[\]]*\])+)\]\(([^()\s]+)\)/g;

/** Splits a text into plain pieces and mentions. */
export function parseMentions<TPartType extends { readonly trigger: string }>(
  text: string,
  partTypes: readonly TPartType[],
): TextPart<TPartType>[] {
  const partType = partTypes.find(({ trigger }) => trigger === '@');
  if (!partType) return text ? [{ text }] : [];

  const parts: TextPart<TPartType>[] = [];
  let position = 0;
  for (const { 0: markup, 1: trigger = '', 2: name = '', 3: id = '', index = 0 } of matchAll(text, MENTION)) {
    if (index > position) parts.push({ text: text.slice(position, index) });
    parts.push({ text: trigger + name, partType, data: { trigger, name, id } });
    position = index + markup.length;
  }
  if (position < text.length) parts.push({ text: text.slice(position) });
  return parts;
}

/** A comment on one line of a list: mentions are names. */
export function getPlainTextComment(text: string): string {
  return text.replace(MENTION, '$1$2');
}
