import { distinctBy } from '@/core/lists';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { getListed, invalidateLists, layPage } from '@/core/store/storedLists';
import type { StoreState } from '@/core/store/storeState';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';

import type { Work } from './work';
import type { WorkCollection, WorkCollectionEntry } from './workCollection';
import { updateCollectionWorksBySlug } from './workStore';

/** Works of a submission may be locked; requests made for them say so. */
export function isSubmissionCollection(collectionId: string): boolean {
  return collectionId.toLowerCase().includes('submission');
}

export function createWorkCollection(id: string): WorkCollection {
  return {
    id,
    slugs: null,
    entriesBySlug: null,
    focusedSlug: null,
    complete: false,
    excludedSensitiveWorks: null,
  };
}

interface LandedPage {
  readonly prevState: StoreState;
  readonly collectionId: string;
  readonly newWorks: readonly Work[];
  /** One entry for each new work, in the same order. */
  readonly newEntries?: readonly WorkCollectionEntry[] | null;
  /** How many works of the collection come before the page. */
  readonly position: number;
  readonly complete: boolean;
  /** The page replaces the whole list. */
  readonly reset?: boolean;
  readonly excludedSensitiveWorks?: number | null;
  readonly isWithoutSensitive?: boolean;
}

export function addWorksToCollectionStoreState(page: LandedPage): Partial<StoreState> {
  const { prevState, collectionId, newWorks, newEntries: entries, position, complete, reset } = page;
  const stored = getOwn(prevState.workCollectionsById, collectionId) ?? createWorkCollection(collectionId);
  const collection: WorkCollection = {
    ...stored,
    ...layPage(stored, { slugs: newWorks.map(({ slug }) => slug), entries, position, reset }),
    invalidatedAt: null,
    complete,
    excludedSensitiveWorks: page.excludedSensitiveWorks ?? null,
    isWithoutSensitive: page.isWithoutSensitive || (!reset && stored.isWithoutSensitive) || undefined,
  };

  return {
    worksBySlug: updateCollectionWorksBySlug(prevState.worksBySlug, newWorks),
    workCollectionsById: { ...prevState.workCollectionsById, [collectionId]: collection },
    ...updateProfilesBySlugStoreState(prevState, getCreditedProfiles(newWorks), 'older'),
  };
}

function getCreditedProfiles(works: readonly Work[]): Profile[] {
  const profiles = works.flatMap(({ credits }) => credits.map(({ creditedProfile }) => creditedProfile));
  return distinctBy(profiles, ({ id }) => id);
}

/** Every collection is fetched anew the next time it shows; until then its works stay in sight. */
export function invalidateWorkCollectionStoreState(state: StoreState): Partial<StoreState> {
  return { workCollectionsById: invalidateLists(state.workCollectionsById) };
}

/** The same for the works of one profile: the viewer may see others of them now. */
export function invalidateProfileWorksStoreState(
  state: StoreState,
  profileSlug: string,
): Partial<StoreState> {
  return { workCollectionsById: invalidateLists(state.workCollectionsById, `profile/${profileSlug}/`) };
}

export function updateWorkCollectionFocusedSlug(
  state: StoreState,
  collectionId: string,
  focusedSlug: string | null,
): Partial<StoreState> | null {
  const stored = getOwn(state.workCollectionsById, collectionId);
  if (stored && stored.focusedSlug === focusedSlug) return null;
  const collection = { ...(stored ?? createWorkCollection(collectionId)), focusedSlug };
  return { workCollectionsById: { ...state.workCollectionsById, [collectionId]: collection } };
}

export interface WorkCollectionInfo {
  readonly id: string;
  readonly collectionTitle: string | null;
  readonly focusedSlug: string | null;
  readonly invalidatedAt: number | null;
  readonly entriesBySlug: WorkCollection['entriesBySlug'];
  readonly complete: boolean;
  readonly excludedSensitiveWorks: number | null;
  readonly isWithoutSensitive: boolean;
}

export function getCollectionInfoFromStoreState(state: StoreState, collectionId: string): WorkCollectionInfo {
  const collection = getOwn(state.workCollectionsById, collectionId);
  return {
    id: collectionId,
    collectionTitle: getCollectionTitle(state, collectionId),
    focusedSlug: collection?.focusedSlug ?? null,
    invalidatedAt: collection?.invalidatedAt ?? null,
    entriesBySlug: collection?.entriesBySlug ?? null,
    complete: collection?.complete ?? false,
    excludedSensitiveWorks: collection?.excludedSensitiveWorks ?? null,
    isWithoutSensitive: collection?.isWithoutSensitive ?? false,
  };
}

function getCollectionTitle(state: StoreState, collectionId: string): string | null {
  const [source, profileSlug, type] = collectionId.split('/');
  if (source !== 'profile' || !profileSlug) return null;
  const fullName = getOwn(state.profilesBySlug, profileSlug)?.fullName;
  if (!fullName) return null;
  return type === 'loved' ? t('lovedByProfile', { fullName }) : fullName;
}

export function getCollectionWorksFromStoreState(
  state: StoreState,
  collectionId: string,
  startIndex = 0,
  endIndex?: number,
): Work[] | null {
  const slugs = getOwn(state.workCollectionsById, collectionId)?.slugs;
  if (!slugs) return null;
  return slugs
    .slice(startIndex, endIndex)
    .map((slug) => getListed(getOwn(state.worksBySlug, slug), slug, 'work for slug'));
}
