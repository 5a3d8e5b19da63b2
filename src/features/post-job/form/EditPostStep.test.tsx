import { fireEvent, screen } from '@testing-library/react';

import type { JobPost } from '@/features/jobs/jobPost';

import { wait } from '../../../../test/drag';
import { createJobPost } from '../../../../test/jobPosts';
import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { EditPostStep } from './EditPostStep';

function open(changes: Partial<JobPost>) {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {}); // nothing answers the search for genres
  const onUpdate = vi.fn();
  const idle = { loading: false, error: null };
  renderInApp(
    <EditPostStep
      account={createSession()}
      editorSession={createSession()}
      initialIsDirty
      jobPostFetcher={{ req: { ...idle, data: createJobPost(changes) }, refresh: async () => {} }}
      loading={false}
      onCancel={() => {}}
      onUpdate={onUpdate}
      updateReq={{ ...idle, data: null }}
    />,
  );
  return onUpdate;
}

async function press(label: string) {
  fireEvent.click(screen.getByText(label));
  await wait(50);
}

test('only the press on "Save for Later" does without a description', async () => {
  const onUpdate = open({ description: null });
  await press('Save for Later');
  expect(onUpdate.mock.lastCall).toMatchObject([{ saveForLater: true, genres: ['fashion'] }]);
  await press('Continue to Review');
  expect(screen.getByText('Description required')).toBeTruthy();
  expect(onUpdate).toHaveBeenCalledTimes(1);
});

test('who learns that applicants keep their old pay may leave it at that', async () => {
  const onUpdate = open({ status: 'open' });
  await press('Unpaid');
  await press('Update');
  expect(screen.getByText('Compensation Note')).toBeTruthy();
  fireEvent.click(screen.getAllByText('Cancel').at(-1)!);
  await wait(500);
  expect(onUpdate).not.toHaveBeenCalled();

  await press('Update');
  await press('Confirm Update');
  expect(onUpdate.mock.lastCall).toMatchObject([{ updates: { isPaid: false, currencyMajorPart: 400 } }]);
});
