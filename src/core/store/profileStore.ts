import isDeepEqual from 'fast-deep-equal';

import type { Profile } from '@/domain/profile/profile';

import { copyKeyedRecord, getOwn } from './keyedRecord';
import type { StoreState } from './storeState';

/** Decides whether an incoming profile takes the place of the stored one. */
type ProfileChangeTest = (stored: Profile, incoming: Profile) => boolean;

/** Merges profiles from the service into the store. What is stored already and did not change keeps its identity. */
export function updateProfilesBySlugStoreState(
  state: Pick<StoreState, 'profilesBySlug'>,
  profiles: readonly Profile[],
  hasChanged?: ProfileChangeTest,
): Pick<StoreState, 'profilesBySlug'> {
  let profilesBySlug: Record<string, Profile> | undefined;

  for (const incoming of profiles) {
    const stored = getOwn(state.profilesBySlug, incoming.slug);
    if (stored && hasChanged && !hasChanged(stored, incoming)) continue;

    const merged = mergeProfiles(stored, incoming);
    if (stored && !hasChanged && isDeepEqual(stored, merged)) continue;

    profilesBySlug ??= copyKeyedRecord(state.profilesBySlug);
    profilesBySlug[incoming.slug] = merged;
  }
  return { profilesBySlug: profilesBySlug ?? state.profilesBySlug };
}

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
