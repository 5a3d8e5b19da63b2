import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createJobPost } from '../../../../../test/jobPosts';
import { PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { JobPostAdminActions } from './JobPostAdminActions';

test('staff never write over a note of their colleagues that has not loaded', async () => {
  const READ = 'GET /v2/admin/job-posts/roof';
  const SAVE = 'POST /v2/admin/job-posts/roof/admin-note';
  const apiClient = new PretendApi().on(READ, new Error('No network')).on(SAVE, {});
  renderInApp(<JobPostAdminActions jobPost={createJobPost()} onDone={() => {}} />, { apiClient });
  const press = async (name: string) =>
    act(async () => void fireEvent.click(await screen.findByRole('button', { name })));
  const findNote = () => screen.findByRole('textbox', { name: 'Admin Notes' });

  await press('Edit admin notes');
  await screen.findByText(/No network/);
  expect(screen.queryByRole('textbox', { name: 'Admin Notes' })).toBeNull();

  apiClient.on(READ, { jobPost: [createJobPost({ adminNote: 'Paid late in May.' })] });
  await press('Retry');
  expect(await findNote()).toHaveProperty('value', 'Paid late in May.');
  fireEvent.change(await findNote(), { target: { value: 'Paid late in May and June.' } });
  await press('Save');
  await waitFor(() =>
    expect(apiClient.received(SAVE)).toEqual([{ adminNote: 'Paid late in May and June.' }]),
  );
});

test('a note that a colleague has written meanwhile stays', async () => {
  const READ = 'GET /v2/admin/job-posts/roof';
  const SAVE = 'POST /v2/admin/job-posts/roof/admin-note';
  const apiClient = new PretendApi().on(READ, { jobPost: [createJobPost()] }).on(SAVE, {});
  renderInApp(<JobPostAdminActions jobPost={createJobPost()} onDone={() => {}} />, { apiClient });
  const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));
  await screen.findByText('No admin notes');
  await press('Edit admin notes');
  const note = await screen.findByRole('textbox', { name: 'Admin Notes' });
  fireEvent.change(note, { target: { value: 'Looks fine.' } });

  apiClient.on(READ, { jobPost: [createJobPost({ adminNote: 'Asked for the address.' })] });
  await press('Save');
  expect(apiClient.received(SAVE)).toEqual([{ adminNote: 'Asked for the address.\nLooks fine.' }]);
});
