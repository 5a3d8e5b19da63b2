import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { WorkPreferencesFormModal } from './WorkPreferencesFormModal';

const FLAGS = 'POST /v2/profiles/ana/service-offering-preferences';
const OFFER = 'POST /v2/profiles/ana/update-service-offering';
const OFFERINGS = 'GET /v2/profiles/ana/service-offerings';

const stored = {
  isPaid: true,
  description: 'Shows',
  rateType: 'daily',
  currencyMajorPart: 400,
  currencyCode: 'EUR',
};

function open(paidProjects: boolean | null) {
  const detail = { paidProjects, unpaidCollaborations: null };
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana', { profile: [{ ...createSession().profile, detail }] })
    .on(OFFERINGS, { profileServiceOffering: paidProjects ? [stored] : [] })
    .on(FLAGS, {})
    .on(OFFER, {});
  const store = createStore(getEmptyStoreState());
  const onClose = vi.fn();
  const account = { ...createSession(), detail };
  const draw = () => {
    const form = <WorkPreferencesFormModal account={account} onClose={onClose} />;
    return renderInApp(form, { apiClient, store });
  };
  return { apiClient, store, onClose, draw };
}

const save = () => act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));

test.each([
  { paidProjects: null, offers: [] },
  { paidProjects: true, offers: [stored] },
])(
  'saved as it stands, with paid projects $paidProjects, it takes nothing away',
  async ({ paidProjects, offers }) => {
    const { apiClient, store, onClose, draw } = open(paidProjects);
    apiClient.on(OFFERINGS, new Error('offline')).on(FLAGS, new Error('offline'));
    draw();
    const retry = await screen.findByText('Retry');
    await save();
    expect(apiClient.received(FLAGS)).toEqual([]); // nobody knows what it would write over

    apiClient.on(OFFERINGS, { profileServiceOffering: offers });
    fireEvent.click(retry);
    await screen.findByText('Paid Projects');
    await save();
    expect(await screen.findByText(/went wrong/i)).toBeTruthy();
    apiClient.on(FLAGS, {});
    await save();
    await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
    expect(apiClient.received(FLAGS).at(-1)).toEqual({
      paidProjects: paidProjects === true,
      unpaidCollaborations: false,
    });
    expect(apiClient.received(OFFER).slice(-1)).toEqual(offers);
    // The page beneath says the same.
    expect(store.getState().workPreferencesBySlug?.ana?.paidProjects).toBe(paidProjects === true);
  },
);

test('what was written is there again, unless it was changed elsewhere, and goes on top of that', async () => {
  const { apiClient, onClose, draw } = open(true);
  const first = draw();
  fireEvent.change(await screen.findByDisplayValue('Shows'), { target: { value: 'Shows and books' } });
  fireEvent.change(screen.getByDisplayValue('400'), { target: { value: '450' } });
  first.unmount();
  apiClient.on(OFFERINGS, { profileServiceOffering: [{ ...stored, currencyMajorPart: 600 }] });

  draw();
  expect(await screen.findByDisplayValue('Shows and books')).toBeTruthy();
  expect(screen.getByDisplayValue('600')).toBeTruthy();
  apiClient.on(OFFERINGS, { profileServiceOffering: [{ ...stored, currencyMajorPart: 500 }] });
  await save();
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  const both = { description: 'Shows and books', currencyMajorPart: 500 };
  expect(apiClient.received(OFFER)).toMatchObject([both]);
});

test('a rate goes with the currency and the time that it was written for', async () => {
  const { apiClient, onClose, draw } = open(true);
  const onTablet = { ...stored, rateType: 'hourly', currencyCode: 'USD' };
  const write = async () =>
    fireEvent.change(await screen.findByDisplayValue('400'), { target: { value: '450' } });
  const first = draw();
  await write();
  first.unmount();
  apiClient.on(OFFERINGS, { profileServiceOffering: [onTablet] });

  draw();
  await write(); // not 450 an hour
  apiClient.on(OFFERINGS, { profileServiceOffering: [stored] });
  await save();
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  expect(apiClient.received(OFFER)).toEqual([{ ...onTablet, currencyMajorPart: 450 }]);
});
