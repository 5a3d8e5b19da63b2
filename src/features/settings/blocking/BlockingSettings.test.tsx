import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';

import { ana, createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../test/works';
import { BlockingSettings } from './BlockingSettings';

const LIST = 'GET /v2/profiles/vela/blocked-profiles';
const createBlocks = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const id = first + index;
    return { id, blockedProfile: { ...ana, id, slug: `p${id}`, fullName: `Person ${id}` } };
  });

async function press(name: string | RegExp) {
  const buttons = await screen.findAllByRole('button', { name });
  await act(async () => void fireEvent.click(buttons.at(-1)!));
}

test('an organisation unblocks somebody, and the rest of the list misses nobody', async () => {
  const apiClient = new PretendApi()
    .on(LIST, { blockedProfile: createBlocks(1, 3) }, { total: 4 })
    .on('DELETE /v2/profiles/vela/blocked-profiles/p1', {});
  renderInApp(<BlockingSettings session={createSession(vela)} />, { apiClient, router: {} });
  await press('Manage Blocked Profiles');
  await screen.findByText('4 results');

  await press('Unblock Person 1');
  await press('Cancel');
  await waitFor(() => expect(screen.queryByText('Are you sure?')).toBeNull());
  expect(apiClient.received('DELETE /v2/profiles/vela/blocked-profiles/p1')).toEqual([]);
  await press('Unblock Person 1');
  await press('Confirm');
  expect(await screen.findByRole('button', { name: 'Unblocked' })).toHaveProperty('disabled', true);

  apiClient.on(LIST, { blockedProfile: createBlocks(4, 1) }, { total: 3 });
  await press('Load More');
  await screen.findByText('Person 4');
  // The service has one less by now: what came next moved up.
  expect(apiClient.asked(LIST).map(({ offset }) => offset)).toEqual(['0', '2']);
  expect(screen.queryByText('Load More')).toBeNull();
});

test('a hidden photo without a credit of the profile stays hidden, and support can help', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {}); // the report of the failure
  const { useAddBackToPortfolio } = await import('./useAddBackToPortfolio');
  const apiClient = new PretendApi();
  const results: boolean[] = [];
  function Probe() {
    const addBack = useAddBackToPortfolio(vela);
    return (
      <button
        onClick={() => void addBack(createWork({ credits: [] })).then((isBack) => results.push(isBack))}
        type="button"
      >
        Try
      </button>
    );
  }
  const navigate = vi.fn();
  renderInApp(<Probe />, { apiClient, router: { navigate } });
  await press('Try');
  await screen.findByText(/visible in Vela's portfolio/);
  await press('Re-add');
  await press('Contact Support');
  await waitFor(() => expect(results).toEqual([false]));
  expect(apiClient.requests).toEqual([]);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a portfolio that was open before is read anew for a photo that it shows again', async () => {
  const { useAddBackToPortfolio } = await import('./useAddBackToPortfolio');
  const store = createStore(getEmptyStoreState());
  const list = { collectionId: 'profile/ana/hot', newWorks: [createWork()], position: 0, complete: true };
  store.setState((prevState) => addWorksToCollectionStoreState({ prevState, ...list }));
  const hidden = createWork({ id: 2, credits: [createCredit({ showInPortfolio: false })] });
  function Photo() {
    const addBack = useAddBackToPortfolio(ana);
    return (
      <button onClick={() => void addBack(hidden)} type="button">
        Show
      </button>
    );
  }
  const apiClient = new PretendApi().on('POST /v2/works/w2/un-remove-from-portfolio/ana', {});
  renderInApp(<Photo />, { apiClient, store });
  await press('Show');
  await press('Re-add');
  const isOutdated = () => Boolean(store.getState().workCollectionsById?.[list.collectionId]?.invalidatedAt);
  await waitFor(() => expect(isOutdated()).toBe(true));
});

test('a photo that an organisation unblocks stays blocked for the member who blocked it too', async () => {
  const UNBLOCK = 'DELETE /v2/profiles/vela/blocked-works/dawn';
  const work = createWork({ slug: 'dawn', blockStatus: 'blockedByViewer' });
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { dawn: work } });
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/vela/blocked-works', { blockedWork: [{ id: 1, blockedWork: work }] }, { total: 1 })
    .on(UNBLOCK, {});
  renderInApp(<BlockingSettings session={createSession(vela)} />, { apiClient, store, router: {} });
  await press('Manage Blocked Photos');
  await press(/^Unblock Photo/);
  await press('Confirm');
  await screen.findByRole('button', { name: 'Unblocked' });
  expect(apiClient.received(UNBLOCK)).toHaveLength(1);
  expect(store.getState().worksBySlug?.dawn?.blockStatus).toBe('blockedByViewer');
});
