import { isSameListKey, shuffle } from '@/core/lists';
import type { Page, PageRequest, PageSet } from '@/core/requests/createPageLoader';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { isCoversCollection } from '@/features/feed/workCollectionStore';
import type { Profile } from '@/features/profile/profile';
import {
  usePaginatedFetcher,
  type PaginatedFetcherOptions,
  type PaginatedFetcherResult,
} from '@/ui/lists/usePaginatedFetcher';

import {
  addProfilesToCollectionStoreState,
  addProfilesWithWorksStoreState,
  getCollectionProfilesFromStoreState,
  mergeProfilesWithEntries,
  type ProfileWithEntry,
  type ProfileWithWork,
} from './profileCollections';

/** The options of the paged list that its caller may set besides those of the profile list. */
type ListOptions<TItem> = Partial<Omit<PaginatedFetcherOptions<TItem>, 'fetchData' | 'fetchKey'>> & {
  readonly fetchLimit: number;
  /** Names the list in the store. */
  readonly collectionId: string;
  /** Names the list's parameters, where the collection's id does not. */
  readonly fetchKey?: string | null;
  /** While this text stays the same, a stored list is shown as it is; without it, lists are always fetched anew. */
  readonly refreshKey?: string | null;
};

/** A paged list of profiles, each with an entry; it shows at once what the store remembers. */
export function useProfileWithEntryListFetcher<TEntry>({
  fetchProfilesWithEntries,
  collectionId,
  fetchKey,
  refreshKey,
  ...options
}: ListOptions<ProfileWithEntry<TEntry>> & {
  readonly fetchProfilesWithEntries: PaginatedFetcherOptions<ProfileWithEntry<TEntry>>['fetchData'];
}): PaginatedFetcherResult<ProfileWithEntry<TEntry>> {
  const store = useStore();
  const listKey = `${fetchKey ?? collectionId}/${refreshKey ?? ''}`;
  const createItem = (profile: Profile, entry: unknown) => ({
    profile,
    entry: (entry ?? null) as TEntry | null,
  });

  return usePaginatedFetcher<ProfileWithEntry<TEntry>>({
    fetchKey: listKey,
    fetchData: fetchProfilesWithEntries,
    revalidate: getRevalidate(refreshKey),
    mergeData: ({ prevData, nextData }) => mergeProfilesWithEntries(prevData, nextData),
    getCache: (request) => getCachedPage(store.getState(), collectionId, request, createItem),
    getOlder: () => getOlderList(store.getState(), collectionId, listKey, createItem),
    setCache: (request, { data, total, complete }) =>
      store.setState((prevState) =>
        addProfilesToCollectionStoreState({
          prevState,
          collectionId,
          refreshKey: request.fetchKey,
          newProfiles: data.map(({ profile }) => profile),
          entries: data.map(({ entry }) => entry),
          total,
          complete,
          position: 0,
          reset: true,
        }),
      ),
    ...options,
  });
}

/** A paged list of plain profiles. */
export function useProfileListFetcher({
  fetchProfiles,
  ...options
}: ListOptions<ProfileWithEntry<never>> & {
  readonly fetchProfiles: (request: PageRequest<Profile>) => Promise<Page<Profile>>;
}): PaginatedFetcherResult<Profile> {
  const { req, ...result } = useProfileWithEntryListFetcher<never>({
    ...options,
    async fetchProfilesWithEntries(request) {
      const page = await fetchProfiles({ ...request, lastItem: request.lastItem?.profile ?? null });
      return { ...page, data: page.data.map((profile) => ({ profile, entry: null })) };
    },
  });
  return { ...result, req: { ...req, data: req.data && req.data.map(({ profile }) => profile) } };
}

/** A paged list of profile cards. The works of each card come in a new order with each load, unless told otherwise. */
export function useProfileWithWorksListFetcher({
  fetchProfilesWithWorks,
  collectionId,
  fetchKey,
  refreshKey,
  shuffleWorks = true,
  shuffleOrgs = false,
  ...options
}: ListOptions<ProfileWithWork> & {
  readonly fetchProfilesWithWorks: (request: PageRequest<ProfileWithWork>) => Promise<Page<ProfileWithWork>>;
  readonly shuffleWorks?: boolean;
  readonly shuffleOrgs?: boolean;
}): PaginatedFetcherResult<ProfileWithWork> {
  const store = useStore();
  const listKey = fetchKey ?? `${collectionId}/${refreshKey ?? ''}`;
  const createCard = (profile: Profile) => {
    const state = store.getState();
    const worksBySlug = isCoversCollection(collectionId)
      ? state.profileTopCoversBySlug
      : state.profileTopWorksBySlug;
    return {
      profile,
      works: getOwn(worksBySlug, profile.slug) ?? [],
      serviceOfferings: getOwn(state.serviceOfferingsBySlug, profile.slug),
    };
  };

  return usePaginatedFetcher<ProfileWithWork>({
    fetchKey: listKey,
    async fetchData(request) {
      const { data, total, complete } = await fetchProfilesWithWorks(request);
      const cards = shuffleWorks ? data.map((card) => ({ ...card, works: shuffled(card.works) })) : data;
      return { data: shuffleOrgs ? shuffled(cards) : cards, total, complete };
    },
    revalidate: getRevalidate(refreshKey),
    mergeData: ({ prevData, nextData }) => mergeProfilesWithEntries(prevData, nextData),
    getCache: (request) => getCachedPage(store.getState(), collectionId, request, createCard),
    getOlder: () => getOlderList(store.getState(), collectionId, listKey, createCard),
    setCache: (request, { data, total, complete }) =>
      store.setState((prevState) =>
        addProfilesWithWorksStoreState({
          prevState,
          collectionId,
          refreshKey: request.fetchKey,
          newProfilesWithWorks: data,
          total,
          complete,
          position: 0,
          reset: true,
        }),
      ),
    ...options,
  });
}

function getRevalidate(refreshKey: string | null | undefined): false | undefined {
  return typeof refreshKey === 'string' ? false : undefined;
}

/** What the store holds of the list from the request's offset on. */
function getCachedPage<TItem>(
  state: StoreState,
  collectionId: string,
  { offset, fetchKey }: Pick<PageRequest<TItem>, 'offset' | 'fetchKey'>,
  createItem: (profile: Profile, entry: unknown) => TItem,
): Omit<PageSet<TItem>, 'metadata'> | null {
  const { profiles, entries, total, complete } = getCollectionProfilesFromStoreState(
    state,
    collectionId,
    fetchKey,
  );
  if (!profiles || (offset > 0 && profiles.length <= offset)) return null;
  return {
    data: profiles.slice(offset).map((profile, index) => createItem(profile, entries?.[offset + index])),
    total,
    complete,
  };
}

/** The same list as an earlier refresh left it. */
function getOlderList<TItem>(
  state: StoreState,
  collectionId: string,
  listKey: string,
  createItem: (profile: Profile, entry: unknown) => TItem,
): readonly TItem[] | null {
  const fetchKey = getOwn(state.profileCollectionsById, collectionId)?.refreshKey ?? null;
  if (!isSameListKey(fetchKey, listKey)) return null;
  return getCachedPage(state, collectionId, { offset: 0, fetchKey }, createItem)?.data ?? null;
}

function shuffled<TItem>(items: readonly TItem[]): TItem[] {
  const copy = [...items];
  shuffle(copy);
  return copy;
}
