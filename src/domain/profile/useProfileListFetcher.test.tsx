import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { range } from '@/core/lists';
import { createStore, StoreContext } from '@/core/store/store';
import { addPageToList, getListWithItems } from '@/core/store/storedLists';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Work } from '@/domain/works/work';

import type { Profile } from './profile';
import { profileRecords } from './profileCollections';
import { useProfileListFetcher, useProfileWithWorksListFetcher } from './useProfileListFetcher';

const profiles = [1, 2].map((id) => ({ id, slug: `p${id}`, fullName: `Member ${id}` }) as Profile);

function createWrapper() {
  const store = createStore(getEmptyStoreState());
  return ({ children }: { children: ReactNode }) => (
    <StoreContext.Provider value={{ store }}>{children}</StoreContext.Provider>
  );
}

/** The answer comes in one turn, and is stored in the next. */
const settle = async () => {
  for (let turn = 0; turn < 3; turn += 1) await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
};

test('a list opened again shows what is stored, and asks only under a new refresh key', async () => {
  const wrapper = createWrapper();
  const fetchProfiles = vi.fn(async () => ({ data: profiles, total: 2 }));
  const open = (refreshKey: string, options = {}) =>
    renderHook(
      () =>
        useProfileListFetcher({
          fetchPage: fetchProfiles,
          name: 'list',
          owner: null,
          refreshKey,
          ...options,
        }),
      { wrapper },
    ).result;

  open('1');
  await settle();
  expect(fetchProfiles).toHaveBeenCalledOnce();

  const again = open('1');
  expect(again.current.req.data).toEqual(profiles);
  await settle();
  expect(again.current).toMatchObject({ total: 2, complete: true, req: { loading: false } });
  expect(fetchProfiles).toHaveBeenCalledOnce();

  open('1', { revalidate: undefined });
  await settle();
  open('2');
  await settle();
  expect(fetchProfiles).toHaveBeenCalledTimes(3);
});

test('who is no longer connected is gone from the list that is opened again, and the newest stand first', async () => {
  const wrapper = createWrapper();
  let connected = profiles;
  const open = async () => {
    const options = { name: 'connections', owner: 'ana', revalidate: true };
    const fetchPage = async () => ({ data: connected });
    const { result, unmount } = renderHook(() => useProfileListFetcher({ ...options, fetchPage }), {
      wrapper,
    });
    await settle();
    unmount();
    return result.current.req.data?.map(({ slug }) => slug);
  };

  expect(await open()).toEqual(['p1', 'p2']);
  connected = [{ ...profiles[0]!, id: 3, slug: 'p3' }, profiles[1]!];
  expect(await open()).toEqual(['p3', 'p2']);
});

test('a list of somebody whom the store does not know is a fault', () => {
  const page = { items: profiles, refreshKey: null, offset: 0, total: null, complete: true };
  const state = { ...addPageToList(profileRecords, {}, 'list', page), profilesBySlug: {} };
  expect(() => getListWithItems(profileRecords, state, 'list')).toThrow('Missing profile for slug p1');
});

test('cards come back from the store with their works', async () => {
  const wrapper = createWrapper();
  const works = ['a', 'b'].map((slug) => ({ slug }) as Work);
  const open = () =>
    renderHook(
      () =>
        useProfileWithWorksListFetcher({
          fetchPage: async () => ({ data: [{ profile: profiles[0]!, works }] }),
          name: 'cards',
          owner: null,
          refreshKey: '1',
          shuffleWorks: false,
        }),
      { wrapper },
    ).result;

  open();
  await settle();
  expect(open().current.req.data).toMatchObject([{ profile: profiles[0], works }]);
});

test('a card keeps its pictures when the list is read again, also by its next view', async () => {
  const works = range(8).map((id) => ({ id, slug: `w${id}` }) as Work);
  const options = { name: 'cards', owner: null, revalidate: true };
  const fetchPage = async () => ({ data: [{ profile: profiles[0]!, works: [...works] }] });
  const wrapper = createWrapper();
  const open = async () => {
    const view = renderHook(() => useProfileWithWorksListFetcher({ ...options, fetchPage }), { wrapper });
    await settle();
    return view;
  };
  const { result, unmount } = await open();
  const first = result.current.req.data;
  await act(() => result.current.refresh());
  expect(result.current.req.data).toEqual(first);
  unmount();
  expect((await open()).result.current.req.data).toEqual(first);
});
