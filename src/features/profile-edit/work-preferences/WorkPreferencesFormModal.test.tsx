import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { WorkPreferencesFormModal } from './WorkPreferencesFormModal';
import { getStartingWorkPreferences } from './workPreferencesPrompt';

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

test.each([
  { paidProjects: null, offers: [] },
  { paidProjects: true, offers: [stored] },
])(
  'saved as it stands, with paid projects $paidProjects, it takes nothing away',
  async ({ paidProjects, offers }) => {
    const detail = { paidProjects, unpaidCollaborations: null };
    const apiClient = new PretendApi()
      .on('GET /v2/profiles/ana', { profile: [{ ...createSession().profile, detail }] })
      .on(OFFERINGS, new Error('offline'))
      .on(FLAGS, new Error('offline'))
      .on(OFFER, {});
    const store = createStore(getEmptyStoreState());
    const onClose = vi.fn();
    const value = getStartingWorkPreferences({ detail });
    renderInApp(<WorkPreferencesFormModal onClose={onClose} profileSlug="ana" value={value} />, {
      apiClient,
      store,
    });
    if (paidProjects) {
      apiClient.on(OFFERINGS, { profileServiceOffering: [stored] });
      fireEvent.click(await screen.findByText('Retry'));
      await screen.findByText('Shows');
    }

    const save = () => act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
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
