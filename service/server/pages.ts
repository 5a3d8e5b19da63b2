import type { Db } from '../db';
import type { Call } from './call';

const MOST = 200;
/** So many lists go on at a time; each is as long as the feed. */
const KEPT = 40;
/** Says when a page was asked for, not what for. */
const PASSING = ['offset', 'limit', 'date', 'originDate'];

export interface Page<T> {
  readonly items: readonly T[];
  readonly context: { readonly total: number; readonly complete: boolean };
}

/** The part of a list that the query asks for. */
export function getPage<T>(call: Call, list: readonly T[], usualLimit = 25): Page<T> {
  const offset = Math.max(0, call.number('offset', 0));
  const limit = Math.min(MOST, Math.max(1, call.number('limit', usualLimit)));
  const end = offset + limit;
  return { items: list.slice(offset, end), context: { total: list.length, complete: end >= list.length } };
}

const rankings = (_db: Db) => new Map<string, readonly unknown[]>();

/**
 * A page of a list whose order changes by the minute. The first page ranks anew; the next ones go on in the order that
 * it began, so that nothing is shown twice or skipped.
 */
export function getRankedPage<T>(call: Call, rank: () => readonly T[]): Page<T> {
  const asked = new URLSearchParams(call.request.query);
  for (const name of PASSING) asked.delete(name);
  asked.sort();
  const key = `${call.viewer?.id}:${call.request.path}?${asked}`;
  const known = call.db.get(rankings);
  const list = (call.number('offset', 0) > 0 && (known.get(key) as readonly T[] | undefined)) || rank();

  known.delete(key); // moves it to the end of those that are kept
  known.set(key, list);
  if (known.size > KEPT) known.delete(known.keys().next().value ?? '');
  return getPage(call, list);
}
