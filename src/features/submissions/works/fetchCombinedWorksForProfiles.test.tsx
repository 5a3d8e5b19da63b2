import { createStore } from '@/core/store/store';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';

import { PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { fetchCombinedWorksForProfiles } from './fetchCombinedWorksForProfiles';

const worksOf = (...ids: number[]) => ids.map((id) => createWork({ id, slug: `w${id}` }));

test('a team’s works come in turn, each once; what the store holds is not asked for', async () => {
  const store = createStore({});
  store.setState((prevState) =>
    addWorksToCollectionStoreState({
      prevState,
      collectionId: 'profile/cy/hot',
      newWorks: [],
      position: 0,
      complete: true,
    }),
  );
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/hot-works', { work: worksOf(1, 2) })
    .on('GET /v2/profiles/bo/hot-works', { work: worksOf(3, 1, 4) });
  const load = () =>
    fetchCombinedWorksForProfiles({
      apiClient,
      store,
      slugs: ['ana', 'bo', 'cy'],
      type: 'hot',
      offset: 0,
      limit: 15,
    });

  expect((await load()).map(({ id }) => id)).toEqual([1, 3, 2, 4]);
  await load();
  expect(apiClient.requests).toHaveLength(2);
});
