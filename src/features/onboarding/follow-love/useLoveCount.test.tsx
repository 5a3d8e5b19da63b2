import { act, renderHook } from '@testing-library/react';

import { makeKeyedRecord } from '@/core/store/keyedRecord';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { useLoveCount } from './useLoveCount';

const works = (...marks: string[]) =>
  marks.map((mark) => createWork({ slug: mark.replace('♥', ''), loved: mark.includes('♥') }));

test('counts the loves of this step, also after a way back: what later pages bring was loved before', () => {
  const store = createStore(getEmptyStoreState());
  const visit = () =>
    renderHook(({ shows }) => useLoveCount(shows), {
      initialProps: { shows: works() },
      wrapper: ({ children }) => (
        <AppProviders apiClient={new PretendApi()} session={createSession()} store={store}>
          {children}
        </AppProviders>
      ),
    });
  const expectCounts = (
    { result, rerender }: ReturnType<typeof visit>,
    pages: readonly (readonly [ReturnType<typeof works>, number])[],
  ) => {
    for (const [shows, count] of pages) {
      const bySlug = Object.fromEntries(shows.map((work) => [work.slug, work]));
      act(() =>
        store.setState(({ worksBySlug }) => ({
          worksBySlug: makeKeyedRecord({ ...worksBySlug, ...bySlug }),
        })),
      );
      rerender({ shows });
      expect(result.current).toBe(count);
    }
  };

  const first = visit();
  expectCounts(first, [
    [works('a♥', 'b', 'c'), 1],
    [works('a♥', 'b♥', 'c'), 2],
    [works('a♥', 'b♥', 'c', 'd♥', 'e♥', 'f'), 2],
    [works('a♥', 'b♥', 'c', 'd♥', 'e♥', 'f♥'), 3],
    [works('a', 'b♥', 'c', 'd♥', 'e♥', 'f♥'), 2],
  ]);
  first.unmount();
  expectCounts(visit(), [
    [works('d♥', 'g♥', 'f♥'), 2], // others come first by now
    [works('d♥', 'g♥', 'f'), 1],
  ]);
});
