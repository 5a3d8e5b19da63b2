import isDeepEqual from 'fast-deep-equal';

import type { Profile } from '@/domain/profile/profile';

import { copyKeyedRecord, getOwn } from './keyedRecord';
import type { StoreState } from './storeState';

/**
 * What is "latest" takes the place of the stored profile: the service was asked for it just now, or it was changed here.
 * What is "older" only fills a gap: it came within another record, such as a credit or a notification, or was kept since.
 * Even so it tells that somebody has left, which is for good.
 */
export type ProfileAge = 'latest' | 'older';

/** Merges profiles into the store. What is stored already and did not change keeps its identity. */
export function updateProfilesBySlugStoreState(
  state: Pick<StoreState, 'profilesBySlug'>,
  profiles: readonly Profile[],
  age: ProfileAge,
): Pick<StoreState, 'profilesBySlug'> {
  let profilesBySlug: Record<string, Profile> | undefined;

  for (const incoming of profiles) {
    const stored = getOwn(state.profilesBySlug, incoming.slug);
    const merged = stored && age === 'older' ? markIfLeft(stored, incoming) : mergeProfiles(stored, incoming);
    if (stored && isDeepEqual(stored, merged)) continue;

    profilesBySlug ??= copyKeyedRecord(state.profilesBySlug);
    profilesBySlug[incoming.slug] = merged;
  }
  return { profilesBySlug: profilesBySlug ?? state.profilesBySlug };
}

const markIfLeft = (stored: Profile, { deletedDate }: Profile): Profile =>
  deletedDate && !stored.deletedDate ? { ...stored, deletedDate } : stored;

/**
 * Lists carry short profiles, and sessions know no counts: their arrival must not take the stored details away. What the
 * profile's own page says is the whole of it.
 */
export function mergeProfiles(stored: Profile | undefined, incoming: Profile): Profile {
  if (!stored || (incoming.detail && incoming.summary)) return incoming;

  const kept: { -readonly [Key in 'detail' | 'account' | 'summary' | 'social']?: Profile[Key] } = {};
  if (stored.detail && !incoming.detail) kept.detail = stored.detail;
  if (stored.account && !incoming.account) kept.account = stored.account;
  if (stored.summary && !incoming.summary) kept.summary = stored.summary;
  if (stored.social && !incoming.social) kept.social = stored.social;
  return Object.keys(kept).length > 0 ? { ...incoming, ...kept } : incoming;
}
