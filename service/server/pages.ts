import type { Db } from '../db';
import { type RecordGroup, records } from './answers';
import type { Call } from './call';

const MOST = 200;
/** So many lists go on at a time; each is as long as the feed. */
const KEPT = 40;
/** Says when a page was asked for, not what for. */
const PASSING = ['offset', 'limit', 'date', 'originDate'];

/** The part of a list that the query asks for, each item as `show` gives it. */
export function showPage<T>(
  call: Call,
  recordType: string,
  list: readonly T[],
  show: (item: T) => unknown,
  limit = call.number('limit', 25),
  offset = call.number('offset', 0),
): RecordGroup {
  const start = Math.max(0, offset);
  const end = start + Math.min(MOST, Math.max(1, limit));
  const context = { total: list.length, complete: end >= list.length };
  return records(recordType, list.slice(start, end).map(show), context);
}

const rankings = (_db: Db) => new Map<string, readonly unknown[]>();

/**
 * A page of a list whose order changes by the minute. The first page ranks anew; the next ones go on in the order that
 * it began, so that nothing is shown twice or skipped.
 */
export function showRankedPage<T>(
  call: Call,
  recordType: string,
  rank: () => readonly T[],
  show: (item: T) => unknown,
  limit?: number,
): RecordGroup {
  const asked = new URLSearchParams(call.request.query);
  for (const name of PASSING) asked.delete(name);
  asked.sort();
  const key = `${call.viewer?.id}:${call.request.path}?${asked}`;
  const known = call.db.get(rankings);
  const list = (call.number('offset', 0) > 0 && (known.get(key) as readonly T[] | undefined)) || rank();

  known.delete(key); // moves it to the end of those that are kept
  known.set(key, list);
  if (known.size > KEPT) known.delete(known.keys().next().value ?? '');
  return showPage(call, recordType, list, show, limit);
}
