import { matchAll } from '@/core/texts/strings';

export interface FoundAddress {
  readonly start: number;
  readonly end: number;
}

const LETTER = String.raw`a-z\u00a1-\uffff`;
const LABEL = String.raw`[${LETTER}\d]+(?:-+[${LETTER}\d]+)*`;
const LABELS = String.raw`${LABEL}(?:\.${LABEL})*`;
const HOST = String.raw`localhost|${LABELS}\.[${LETTER}]{2,15}\.?`;

/** A host with the port and the path that follow it. */
const hostWithRest = new RegExp(String.raw`(?:${HOST})(?::\d{2,5})?(?:[/?#][^\s"]*)?`, 'iy');
const labels = new RegExp(LABELS, 'gi');

/**
 * Finds web and e-mail addresses; a scheme is not needed. Members write the texts, so that no text may take long: a host
 * is tried only where its labels begin, and whatever stands before an "@" is never searched.
 */
export function findAddresses(text: string): FoundAddress[] {
  return matchAll(text, /\S+/g).flatMap(({ 0: run, index = 0 }) =>
    findInRun(run).map(({ start, end }) => ({ start: index + start, end: index + end })),
  );
}

/** An address holds no white space: each run of other characters stands for itself. */
function findInRun(run: string): FoundAddress[] {
  const found: FoundAddress[] = [];
  let next = findWithUser(run) ?? findHost(run, 0);
  while (next) {
    found.push(next);
    next = findHost(run, next.end);
  }
  return found;
}

/** The last "@" before a host makes everything in front of it the user's name. */
function findWithUser(run: string): FoundAddress | null {
  for (let at = run.lastIndexOf('@'); at > 0; at = run.lastIndexOf('@', at - 1)) {
    const end = getHostEnd(run, at + 1);
    if (end !== null) return { start: 0, end };
  }
  return null;
}

function findHost(run: string, from: number): FoundAddress | null {
  labels.lastIndex = from;
  for (let match = labels.exec(run); match; match = labels.exec(run)) {
    const end = getHostEnd(run, match.index);
    if (end !== null) return { start: getSchemeStart(run, from, match.index), end };

    // If no host begins with these labels, none begins within them, but for the one that needs no dot.
    const local = match[0].toLowerCase().indexOf('localhost');
    if (local >= 0) return { start: match.index + local, end: getHostEnd(run, match.index + local)! };
  }
  return null;
}

function getHostEnd(run: string, start: number): number | null {
  hostWithRest.lastIndex = start;
  return hostWithRest.test(run) ? hostWithRest.lastIndex : null;
}

/** Where an address begins whose host was found: at "https://" or "//", when one stands before it. */
function getSchemeStart(run: string, from: number, host: number): number {
  const slashes = host - 2;
  if (slashes < from || !run.startsWith('//', slashes)) return host;

  let start = slashes - 1;
  if (start <= from || run[start] !== ':') return slashes;
  while (start > from && /[a-z]/i.test(run[start - 1]!)) start -= 1;
  return start === slashes - 1 ? slashes : start;
}
