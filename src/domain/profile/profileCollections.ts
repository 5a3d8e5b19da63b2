import { getProfileThing } from '@/core/session/profileThing';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import type { ListedRecords } from '@/core/store/storedLists';
import type { Work } from '@/domain/works/work';

import { addFreshFollows } from './followedState';
import type { Profile } from './profile';
import type { ProfileServiceOffering } from './workPreferences';

/** A profile with what the caller's list knows of it, such as a roster status. */
export interface ProfileWithEntry<TEntry = unknown> {
  readonly profile: Profile;
  readonly entry: TEntry | null;
}

/** A profile as its card shows it. */
export interface ProfileWithWork {
  readonly profile: Profile;
  readonly works: readonly Work[];
  readonly serviceOfferings?: readonly ProfileServiceOffering[];
}

export const profileRecords: ListedRecords<Profile> = {
  kind: 'profile for slug',
  slugOf: ({ slug }) => slug,
  thingsOf: ({ slug }) => [getProfileThing(slug)],
  read: ({ profilesBySlug }, slug) => getOwn(profilesBySlug, slug),
  write: (state, profiles, readAt) => ({
    ...updateProfilesBySlugStoreState(state, profiles, 'latest'),
    ...addFreshFollows(state, profiles, readAt),
  }),
};

/** Profiles, and beside each what only its list knows. */
function createItemRecords<TItem extends { readonly profile: Profile }>(): ListedRecords<TItem> {
  return {
    kind: profileRecords.kind,
    slugOf: ({ profile }) => profile.slug,
    thingsOf: ({ profile }) => profileRecords.thingsOf(profile),
    entryOf: ({ profile: _profile, ...entry }) => entry,
    read(state, slug, entry) {
      const profile = profileRecords.read(state, slug, null);
      return profile && ({ ...(entry as Omit<TItem, 'profile'>), profile } as TItem);
    },
    write: (state, items, readAt) =>
      profileRecords.write(
        state,
        items.map(({ profile }) => profile),
        readAt,
      ),
  };
}

export const profileWithEntryRecords = createItemRecords<ProfileWithEntry>();
export const profileWithWorkRecords = createItemRecords<ProfileWithWork>();
