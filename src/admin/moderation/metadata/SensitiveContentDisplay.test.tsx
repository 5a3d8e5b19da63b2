import { act, fireEvent, screen } from '@testing-library/react';

import { createStore, useStoreStateSelector } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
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

const HISTORY = 'GET /v2/admin/works/dawn/sensitive-content-history';
const mark = { id: 1, hasSensitiveContent: true, reason: 'set_by_user', changedBy: null, dateChanged: 0 };

test('a new mark stands in the history, however long the service takes for it', async () => {
  const marking = createDelayedAnswer();
  const api = new PretendApi()
    .on(HISTORY, { workSensitiveContentHistory: [] })
    .on('POST /v2/works/dawn/sensitive-content', marking.answer);
  const work = createWork({ slug: 'dawn', hasSensitiveContent: false });
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { dawn: work } });
  renderInApp(<WorkToMark />, { apiClient: api, store });

  fireEvent.click(screen.getByText('Mark'));
  const chip = await screen.findByRole('button', { name: 'Sensitive Content' });
  api.on(HISTORY, { workSensitiveContentHistory: [mark] });
  // Within `act`: a button that has just come on looks so a moment before it takes a press.
  await act(async () => marking.resolve({}));
  fireEvent.click(chip);
  expect(await screen.findByText(/Set By User/)).toBeTruthy();
});
