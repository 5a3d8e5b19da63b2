import equal from 'fast-deep-equal';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { normalizeError } from '@/core/errors';
import type { LoggedInSession } from '@/core/session/session';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';

import {
  createUnseenCounts,
  fetchUnseenCounts,
  type UnseenCounts,
  type UnseenCountsBySlug,
} from './notificationCounts';

interface NotificationCountsKeeperOptions {
  readonly apiClient: ApiClient;
  readonly onChange: (infoBySlug: UnseenCountsBySlug) => void;
  /** The member has others to speak for than before, or somebody has got another name. */
  readonly onOtherProfiles: () => void;
}

export type NotificationCountsKeeper = ReturnType<typeof createNotificationCountsKeeper>;

/** Holds the unseen counts of the member and of the organisations they manage. Its functions keep their identity. */
export function createNotificationCountsKeeper(options: NotificationCountsKeeperOptions) {
  const { apiClient, onChange, onOtherProfiles } = options;
  let infoBySlug: UnseenCountsBySlug = copyKeyedRecord(null);
  let session: LoggedInSession | null = null;
  let dateCheckedActivity: number | null = null;
  /** Whose counts the member's own answer gave last. */
  let countedSlugs: string | null = null;

  // Requests and checks are numbered as they begin: what was asked earlier never replaces what is known since.
  let lastStep = 0;
  const countedAt = new Map<string, number>();
  const checkedAt = new Map<string, number>();

  function change(next: UnseenCountsBySlug) {
    if (equal(next, infoBySlug)) return;
    infoBySlug = next;
    onChange(next);
  }

  function setInfo(slug: string, info: UnseenCounts) {
    const next = copyKeyedRecord(infoBySlug);
    next[slug] = info;
    change(next);
  }

  function noteProfiles(counts: UnseenCountsBySlug) {
    const slugs = Object.keys(counts).sort().join();
    const areOthers = countedSlugs !== null && countedSlugs !== slugs;
    countedSlugs = slugs;
    if (areOthers) onOtherProfiles();
  }

  function applyCounts(slug: string, counts: UnseenCountsBySlug, step: number) {
    // The member's own answer names all of their profiles: one that was renamed or left is none of them any more.
    const isWhole = slug === session?.profile.slug && getOwn(counts, slug) !== undefined;
    const next = copyKeyedRecord(isWhole ? null : infoBySlug);
    for (const [countedSlug, fresh] of Object.entries(counts)) {
      const known = getOwn(infoBySlug, countedSlug);
      if (step < (countedAt.get(countedSlug) ?? 0)) {
        if (known) next[countedSlug] = known;
        continue;
      }
      countedAt.set(countedSlug, step);
      const wasCheckedSince = step < (checkedAt.get(countedSlug) ?? 0);
      const info =
        known && wasCheckedSince
          ? {
              ...fresh,
              unseenNotificationCount: known.unseenNotificationCount,
              unseenBroadcasts: known.unseenBroadcasts,
              dateCheckedActivity: known.dateCheckedActivity,
            }
          : fresh;
      next[countedSlug] = equal(info, known) ? known! : info;
    }
    change(next);
  }

  /** Tells who uses the app now, and makes the member's entry. */
  function setSession(nextSession: LoggedInSession | null) {
    session = nextSession;
    if (!session || getOwn(infoBySlug, session.profile.slug)) return;
    dateCheckedActivity = session.account.dateCheckedActivity ?? null;
    setInfo(session.profile.slug, createUnseenCounts(dateCheckedActivity));
  }

  const getSession = () => session;

  async function refreshCounts(slug: string): Promise<void> {
    const step = (lastStep += 1);
    try {
      const counts = await fetchUnseenCounts(apiClient, {
        slug,
        session,
        dateActivatedAfter: dateCheckedActivity,
      });
      if (!getOwn(infoBySlug, slug)) return;
      applyCounts(slug, counts, step);
      if (slug === session?.profile.slug) noteProfiles(counts);
    } catch (error) {
      console.log('Failed refresh counts:', normalizeError(error).name);
    }
  }

  /** Notes that the member has seen the profile's notifications. */
  async function recordActivityCheck(slug: string): Promise<void> {
    try {
      await apiClient.post(apiPath`/v2/profiles/${slug}/checked-activity`, {});
      const info = getOwn(infoBySlug, slug);
      if (!info) {
        console.warn(`No notification context for ${slug} (activity)`);
        return;
      }

      dateCheckedActivity = Date.now();
      checkedAt.set(slug, (lastStep += 1));
      setInfo(slug, { ...info, dateCheckedActivity, unseenNotificationCount: 0 });
    } catch (error) {
      console.log('Failed to record activity check:', normalizeError(error).name);
    }
  }

  function clearState() {
    countedSlugs = null;
    change(copyKeyedRecord(null));
  }

  return { setSession, getSession, refreshCounts, recordActivityCheck, clearState };
}
