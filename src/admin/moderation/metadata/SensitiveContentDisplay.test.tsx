import { fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore, useStoreStateSelector } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { useToggleWorkSensitiveContent } from '../work/useToggleWorkSensitiveContent';
import { SensitiveContentDisplay } from './SensitiveContentDisplay';

function WorkToMark() {
  const work = useStoreStateSelector((state) => state.worksBySlug!.dawn!);
  const toggle = useToggleWorkSensitiveContent();
  return (
    <>
      <button onClick={() => void toggle(work)}>Mark</button>
      <SensitiveContentDisplay metadata={null} work={work} />
    </>
  );
}

test('a new mark stands in the history, however long the service takes for it', async () => {
  const changes: object[] = [];
  const api = new PretendApi()
    .on('GET /v2/admin/works/dawn/sensitive-content-history', () => ({
      workSensitiveContentHistory: [...changes],
    }))
    .on('POST /v2/works/dawn/sensitive-content', async () => {
      await new Promise((resolve) => setTimeout(resolve, 20));
      changes.push({
        id: 1,
        hasSensitiveContent: true,
        reason: 'set_by_user',
        changedBy: null,
        dateChanged: 0,
      });
      return {};
    });
  const work = createWork({ slug: 'dawn', hasSensitiveContent: false });
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { dawn: work } });
  renderInApp(<WorkToMark />, { apiClient: api, store });

  fireEvent.click(screen.getByText('Mark'));
  const chip = await screen.findByRole('button', { name: 'Sensitive Content' });
  await waitFor(() => expect(chip.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(chip);
  expect(await screen.findByText(/Set By User/)).toBeTruthy();
});
