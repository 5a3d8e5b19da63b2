import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { getListed, type ListedRecords } from '@/core/store/storedLists';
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
  slugOf: ({ slug }) => slug,
  read: (state, slug) => getListed(state.profilesBySlug, slug, 'profile for slug'),
  write: (state, profiles, readAt) =>
    readAt === undefined
      ? updateProfilesBySlugStoreState(state, profiles, 'older')
      : {
          ...updateProfilesBySlugStoreState(state, profiles, 'latest'),
          ...addFreshFollows(state, profiles, readAt),
        },
};

/** Profiles, and beside each what only its list knows. */
function createItemRecords<TItem extends { readonly profile: Profile }>(): ListedRecords<TItem> {
  return {
    slugOf: ({ profile }) => profile.slug,
    entryOf: ({ profile: _profile, ...entry }) => entry,
    read: (state, slug, entry) =>
      ({ ...(entry as Omit<TItem, 'profile'>), profile: profileRecords.read(state, slug, null) }) as TItem,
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
