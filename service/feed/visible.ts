import type { Db } from '../db';
import { genreMutes } from '../moderation/genreMutes';
import { blocks } from '../profile/blocks';
import { type Member, members } from '../profile/members';
import { getShowDate, isStanding, type StoredWork } from '../work/works';

export interface WorkFilter {
  readonly excludeSensitiveContent?: boolean;
  readonly includeMuted?: boolean;
  /** Feeds and genres' pictures leave out whom our team has muted, too: their own page and printed stories don't. */
  readonly isFeed?: boolean;
  /** Any of these genres, or the first of a work's genres with `primaryOnly`. */
  readonly genres?: readonly string[];
  readonly excludedGenres?: readonly string[];
  readonly primaryOnly?: boolean;
  /** The feeds of many genres that ask: staff can take a work out of each. */
  readonly feeds?: readonly string[];
  readonly minLoveCount?: number;
  /** Shown to the public between these times. */
  readonly since?: number;
  readonly until?: number;
}

/** A test for what a public list may show this viewer. */
export function createWorkFilter(db: Db, viewer: Member | null, filter: WorkFilter) {
  const { genres = [], feeds = [], primaryOnly, minLoveCount = 0, since = 0, until = Infinity } = filter;
  const excluded = new Set(filter.excludedGenres);
  const blocked = db.get(blocks).around(viewer?.id ?? null);
  const mutes = db.get(genreMutes);
  const known = db.get(members);
  const isMuted = ({ muted, uploaderProfileId }: StoredWork) =>
    muted || (filter.isFeed && known.byId(uploaderProfileId)?.admin.muted);
  const isAmong = (ids: (id: number) => boolean, { credits }: StoredWork) =>
    credits.some((credit) => isStanding(credit) && ids(credit.profileId));

  return (work: StoredWork): boolean =>
    !work.isPrivate &&
    !work.deletedDate &&
    (!!filter.includeMuted || !isMuted(work)) &&
    (!work.hasSensitiveContent || !filter.excludeSensitiveContent) &&
    work.lovedBy.size >= minLoveCount &&
    getShowDate(work) >= since &&
    getShowDate(work) <= until &&
    !feeds.some((feed) => mutes.get(work.id)?.has(feed)) &&
    (excluded.size === 0 || !work.tags.some((tag) => excluded.has(tag))) &&
    (genres.length === 0 ||
      genres.some(
        (genre) =>
          (primaryOnly ? work.primaryCategory === genre : work.tags.includes(genre)) &&
          !mutes.get(work.id)?.has(genre),
      )) &&
    (blocked.size === 0 ||
      !isAmong((id) => blocked.has(id), work) ||
      isAmong((id) => id === viewer?.id, work)); // their own stay, whoever blocks whom since
}
