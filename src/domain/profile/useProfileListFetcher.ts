import { useState } from 'react';

import { shuffle } from '@/core/lists';
import { useStore } from '@/core/store/store';
import { getListId, getListWithItems, type ListedRecords } from '@/core/store/storedLists';
import type { Work } from '@/domain/works/work';
import { type StoredListOptions, useStoredList } from '@/ui/lists/useStoredList';

import type { Profile } from './profile';
import {
  profileRecords,
  type ProfileWithEntry,
  profileWithEntryRecords,
  type ProfileWithWork,
  profileWithWorkRecords,
} from './profileCollections';

/** A paged list of plain profiles; it shows at once what the store remembers. */
export function useProfileListFetcher(options: StoredListOptions<Profile>) {
  return useStoredList(profileRecords, options);
}

/** A paged list of profiles, each with an entry. */
export function useProfileWithEntryListFetcher<TEntry>(options: StoredListOptions<ProfileWithEntry<TEntry>>) {
  return useStoredList(profileWithEntryRecords as ListedRecords<ProfileWithEntry<TEntry>>, options);
}

interface CardListOptions extends StoredListOptions<ProfileWithWork> {
  readonly shuffleWorks?: boolean;
  readonly shuffleOrgs?: boolean;
}

/** A paged list of profile cards. The works of each card come in an order of chance, unless told otherwise. */
export function useProfileWithWorksListFetcher(options: CardListOptions) {
  const { shuffleWorks = true, shuffleOrgs = false, fetchPage, ...listOptions } = options;
  const store = useStore();
  const [shuffleSteadily] = useState(() => {
    const stored = getListWithItems(profileWithWorkRecords, store.getState(), getListId(options));
    const isShown = stored?.refreshKey === (options.refreshKey ?? null);
    return createSteadyShuffle(isShown ? stored.items : []);
  });
  return useStoredList(profileWithWorkRecords, {
    ...listOptions,
    async fetchPage(request) {
      const { data, ...page } = await fetchPage(request);
      const cards = shuffleWorks ? data.map(shuffleSteadily) : data;
      return { ...page, data: shuffleOrgs ? shuffled(cards) : cards };
    },
  });
}

/** Works that show, or were shuffled before, keep their order: a list that is read again changes no picture. */
function createSteadyShuffle(shown: readonly ProfileWithWork[]) {
  const places = new Map<string, number>();
  const getKey = ({ profile }: ProfileWithWork, work: Work) => `${profile.id}/${work.id}`;
  for (const card of shown)
    card.works.forEach((work, index) => places.set(getKey(card, work), index / card.works.length));

  return (card: ProfileWithWork): ProfileWithWork => {
    const getPlace = (work: Work) => {
      const key = getKey(card, work);
      const place = places.get(key) ?? Math.random();
      places.set(key, place);
      return place;
    };
    return { ...card, works: [...card.works].sort((a, b) => getPlace(a) - getPlace(b)) };
  };
}

function shuffled<TItem>(items: readonly TItem[]): TItem[] {
  const copy = [...items];
  shuffle(copy);
  return copy;
}
