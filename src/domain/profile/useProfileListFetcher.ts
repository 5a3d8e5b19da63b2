import { useState } from 'react';

import { shuffle } from '@/core/lists';
import type { ListedRecords } from '@/core/store/storedLists';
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

/** A paged list of profile cards. The works of each card come in a new order for each view, unless told otherwise. */
export function useProfileWithWorksListFetcher(options: CardListOptions) {
  const { shuffleWorks = true, shuffleOrgs = false, fetchPage, ...listOptions } = options;
  const [shuffleSteadily] = useState(createSteadyShuffle);
  return useStoredList(profileWithWorkRecords, {
    ...listOptions,
    async fetchPage(request) {
      const { data, ...page } = await fetchPage(request);
      const cards = shuffleWorks
        ? data.map((card) => ({ ...card, works: shuffleSteadily(card.works) }))
        : data;
      return { ...page, data: shuffleOrgs ? shuffled(cards) : cards };
    },
  });
}

/** Works that it has shuffled before keep their order: a list that is read again changes no picture. */
function createSteadyShuffle() {
  const places = new Map<number, number>();
  const getPlace = ({ id }: Work) => {
    const place = places.get(id) ?? Math.random();
    places.set(id, place);
    return place;
  };
  return (works: readonly Work[]) => [...works].sort((a, b) => getPlace(a) - getPlace(b));
}

function shuffled<TItem>(items: readonly TItem[]): TItem[] {
  const copy = [...items];
  shuffle(copy);
  return copy;
}
