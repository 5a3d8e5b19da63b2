import { act, fireEvent, screen } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { WorkSensitiveContentToggle } from './WorkSensitiveContentToggle';

const MARK = 'POST /v2/works/dawn/sensitive-content';
const press = (name: string) => act(async () => void fireEvent.click(screen.getByText(name)));

test('a refused mark is taken back, and "No" never marks a photo', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {}); // the report of the refusal
  const work = createWork({ slug: 'dawn' });
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { dawn: work } });
  const apiClient = new PretendApi().on(MARK, new Error('Not now'));
  renderInApp(<WorkSensitiveContentToggle work={work} />, { apiClient, store });
  await press('Yes');
  await screen.findByText('Not now');

  apiClient.on(MARK, {});
  await press('No');
  expect(apiClient.received(MARK)).toEqual([{ hasSensitiveContent: true }]);
  await press('Yes');
  expect(store.getState().worksBySlug?.dawn?.hasSensitiveContent).toBe(true);
});
