import { InvariantError } from '@/core/errors';
import { layPageIntoSlugs } from '@/core/lists';
import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import type { StoreState } from '@/core/store/storeState';
import { isCoversCollection } from '@/features/feed/workCollectionStore';
import type { Profile } from '@/features/profile/profile';
import type { ProfileServiceOffering } from '@/features/profile/workPreferences';
import type { Work } from '@/features/work/work';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly profileCollectionsById?: KeyedRecord<ProfileCollection> | null;
  }
}

/** An ordered list of profiles in the store. */
export interface ProfileCollection {
  readonly id: string;
  /** The key of the load that filled it; under another key the collection counts as absent. */
  readonly refreshKey: string | null;
  readonly total: number | null;
  readonly complete: boolean | null;
  readonly slugs: readonly string[] | null;
  readonly entriesBySlug: KeyedRecord<unknown> | null;
}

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

interface ProfileListPage {
  readonly prevState: StoreState;
  readonly collectionId: string;
  readonly refreshKey: string | null;
  readonly total: number | null;
  readonly complete: boolean | null;
  /** How many profiles of the collection come before the page. */
  readonly position: number;
  /** The page replaces the whole list. */
  readonly reset?: boolean;
}

export function getCollectionProfilesFromStoreState(
  state: StoreState,
  collectionId: string,
  refreshKey: string | null,
): {
  readonly profiles: readonly Profile[] | null;
  readonly entries: readonly unknown[] | null;
  readonly total: number | null;
  readonly complete: boolean | null;
} {
  const collection = getCollection(state, collectionId, refreshKey);
  const { slugs, entriesBySlug, total, complete } = collection;
  return {
    profiles: slugs && (state.profilesBySlug || slugs.length === 0) ? getProfiles(state, slugs) : null,
    entries: slugs && entriesBySlug && slugs.map((slug) => getOwn(entriesBySlug, slug)),
    total,
    complete,
  };
}

/** Writes one page of profiles; entry i belongs to profile i. */
export function addProfilesToCollectionStoreState({
  prevState,
  collectionId,
  refreshKey,
  newProfiles,
  entries,
  total,
  complete,
  position,
  reset = false,
}: ProfileListPage & {
  readonly newProfiles: readonly Profile[];
  readonly entries?: readonly unknown[] | null;
}): Pick<StoreState, 'profilesBySlug' | 'profileCollectionsById'> {
  const stored = getCollection(prevState, collectionId, refreshKey);
  const newSlugs = newProfiles.map(({ slug }) => slug);
  const entriesBySlug = copyKeyedRecord(stored.entriesBySlug);
  if (entries) newSlugs.forEach((slug, index) => (entriesBySlug[slug] = entries[index] ?? null));

  const collection: ProfileCollection = {
    ...stored,
    total,
    complete,
    slugs: layPageIntoSlugs(reset ? null : stored.slugs, newSlugs, position),
    entriesBySlug,
  };
  return {
    ...updateProfilesBySlugStoreState(prevState, newProfiles),
    profileCollectionsById: { ...prevState.profileCollectionsById, [collectionId]: collection },
  };
}

/** Writes one page of profile cards. */
export function addProfilesWithWorksStoreState({
  newProfilesWithWorks,
  ...page
}: ProfileListPage & { readonly newProfilesWithWorks: readonly ProfileWithWork[] }): Partial<StoreState> {
  const { prevState, collectionId } = page;
  const isCovers = isCoversCollection(collectionId);
  const worksKey = isCovers ? 'profileTopCoversBySlug' : 'profileTopWorksBySlug';
  const worksBySlug = copyKeyedRecord(prevState[worksKey]);
  const serviceOfferingsBySlug = copyKeyedRecord(prevState.serviceOfferingsBySlug);

  for (const { profile, works, serviceOfferings } of newProfilesWithWorks) {
    if (isCovers || works.length > 0) worksBySlug[profile.slug] = works;
    if (serviceOfferings) serviceOfferingsBySlug[profile.slug] = serviceOfferings;
  }
  const newProfiles = newProfilesWithWorks.map(({ profile }) => profile);
  return {
    ...addProfilesToCollectionStoreState({ ...page, newProfiles }),
    [worksKey]: worksBySlug,
    serviceOfferingsBySlug,
  };
}

/** Renews the items that the page brings again, in their places, and appends the new ones. */
export function mergeProfilesWithEntries<TItem extends { readonly profile: Profile }>(
  prevData: readonly TItem[] | null,
  nextData: readonly TItem[],
): TItem[] {
  const itemsById = new Map<number, TItem>();
  for (const item of prevData ?? []) itemsById.set(item.profile.id, item);
  for (const item of nextData) itemsById.set(item.profile.id, item); // a known id keeps its place
  return [...itemsById.values()];
}

function getCollection(
  state: StoreState,
  collectionId: string,
  refreshKey: string | null,
): ProfileCollection {
  const stored = getOwn(state.profileCollectionsById, collectionId);
  return stored?.refreshKey === refreshKey
    ? stored
    : { id: collectionId, refreshKey, total: null, complete: null, slugs: null, entriesBySlug: null };
}

function getProfiles(state: StoreState, slugs: readonly string[]): Profile[] {
  return slugs.map((slug) => {
    const profile = getOwn(state.profilesBySlug, slug);
    if (!profile) throw new InvariantError(`Missing profile for slug ${slug}`);
    return profile;
  });
}
