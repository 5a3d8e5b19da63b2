import { act, fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Credit } from '@/domain/works/work';

import { createDelayedAnswer, PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../../test/works';
import { useEditCreditCallbacks } from './useEditCreditCallbacks';

const own = createCredit({ id: 1 });
const other = createCredit({ id: 2, creditedProfile: { id: 8, slug: 'bo', fullName: 'Bo Lind' } });
const work = createWork({ credits: [own, other] });

async function removeCredit(credit: Credit, apiClient: PretendApi, followUp: () => unknown = () => {}) {
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { [work.slug]: work } });
  let remove: ReturnType<typeof useEditCreditCallbacks>['onRemoveCredit'];
  function Probe() {
    remove = useEditCreditCallbacks({ workSlug: work.slug }).onRemoveCredit;
    return null;
  }
  await act(async () => {
    renderInApp(<Probe />, { apiClient, store });
  });
  act(() => void remove(credit, followUp));
  await press('Remove credit');
  return () => store.getState().worksBySlug![work.slug]!.credits;
}

async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await act(async () => {
    fireEvent.click(button);
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
}

const unauthorized = new ApiError(new Response(), { status: 'unauthorized', payload: [] }, { url: '' });

test('a credit that was removed is gone, also when the work cannot be loaded again', async () => {
  const apiClient = new PretendApi().on('DELETE /v2/works/w1/credits/1', {});
  const followUp = vi.fn(() => Promise.reject(new Error('offline')));
  await removeCredit(own, apiClient, followUp);
  expect(apiClient.received('DELETE /v2/works/w1/credits/1')).toEqual([{ workSlug: 'w1', creditId: 1 }]);
  await vi.waitFor(() => expect(followUp).toHaveBeenCalledOnce());
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

test('a credit is gone though its question was closed while it was being removed', async () => {
  const { answer, resolve } = createDelayedAnswer();
  const followUp = vi.fn();
  await removeCredit(own, new PretendApi().on('DELETE /v2/works/w1/credits/1', answer), followUp);
  await press('Cancel');
  await vi.waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await act(async () => resolve({}));
  await vi.waitFor(() => expect(followUp).toHaveBeenCalledOnce());
});

test('a member whose credit has to stay can hide the work', async () => {
  const apiClient = new PretendApi()
    .on('DELETE /v2/works/w1/credits/1', unauthorized)
    .on('POST /v2/works/w1/remove-from-portfolio/ana', {});
  const followUp = vi.fn();
  const getCredits = await removeCredit(own, apiClient, followUp);
  await screen.findByText(/you can hide it from your portfolio/);
  await press('Hide from Portfolio');
  expect(getCredits().map(({ showInPortfolio }) => showInPortfolio)).toEqual([false, true]);
  expect(followUp).not.toHaveBeenCalled();
});

test("nobody hides a work in somebody else's name", async () => {
  const apiClient = new PretendApi().on('DELETE /v2/works/w1/credits/2', unauthorized);
  await removeCredit(other, apiClient);
  await screen.findByText('Unable to remove your credit. Please contact support.');
  expect(screen.queryByRole('button', { name: 'Hide from Portfolio' })).toBeNull();
});
