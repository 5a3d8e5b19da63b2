import type { Db } from '../db';
import type { Member } from '../profile/members';
import type { StoredWork } from './works';

interface SensitivityChange {
  readonly hasSensitiveContent: boolean;
  readonly changedById: number;
  readonly dateChanged: number;
}

/** Who marked which works as sensitive since the service started, or took the mark away; the oldest first. */
export const sensitivityChanges = (_db: Db) => new Map<number, readonly SensitivityChange[]>();

export function markSensitive(db: Db, work: StoredWork, hasSensitiveContent: boolean, { id }: Member) {
  if (work.hasSensitiveContent === hasSensitiveContent) return;
  work.hasSensitiveContent = hasSensitiveContent;
  const all = db.get(sensitivityChanges);
  const change = { hasSensitiveContent, changedById: id, dateChanged: Date.now() };
  all.set(work.id, [...(all.get(work.id) ?? []), change]);
}
