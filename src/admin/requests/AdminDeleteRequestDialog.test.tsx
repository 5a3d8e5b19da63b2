import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';

import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { AdminDeleteRequestDialog } from './AdminDeleteRequestDialog';

const ADD = 'POST /v2/profiles/ana/request-delete';

async function openDialog(
  profile: Profile,
  request: Partial<AdminProfileSupportRequest> | null,
  canBeDeleted = true,
) {
  const info = {
    profile,
    canBeDeleted,
    expectedRequestStatus: 'queued_for_processing',
    recentClaimedProfiles: [],
    submittedSubmissionsCount: 3,
  };
  const found = request && { id: 5, profile, requester: ana, dateCreated: 1, dateUpdated: null, ...request };
  const apiClient = new PretendApi()
    .on('GET /v2/admin/profiles/ana/delete-request', { adminProfileSupportRequest: found ? [found] : [] })
    .on('GET /v2/profiles/ana/delete-request-info', { deleteProfileInfo: [info] })
    .on('GET /v2/profiles/ana/delete-inventory', { profileDeleteInventory: [{ deletedWorksCount: 1200 }] })
    .on('GET /v2/profiles/ana/clear-out-inventory', { profileClearOutInventory: [{ removedWorksCount: 0 }] })
    .on(ADD, { profileSupportRequest: [{ id: 6, profile, requestStatus: 'queued_for_processing' }] })
    .on('POST /v2/admin/profiles/ana/clear-and-lock', {});
  const onDeleteConfirm = vi.fn();
  const dialog = (
    <AdminDeleteRequestDialog onClose={() => {}} onDeleteConfirm={onDeleteConfirm} profile={profile} />
  );
  await act(async () => void renderInApp(dialog, { apiClient, router: {} }));
  return { apiClient, onDeleteConfirm };
}

async function press(name: string) {
  const buttons = await screen.findAllByRole('button', { name });
  await act(async () => void fireEvent.click(buttons.at(-1)!));
}

test('a profile goes into the queue; one that nobody claimed only with an address to write to', async () => {
  const { apiClient, onDeleteConfirm } = await openDialog({ ...ana, securityLevel: 0 }, null);
  await screen.findByText('1,200');
  await press('Add Delete Request');
  await press('Confirm Delete Request');
  await screen.findByText(/An email address is required/);
  expect(apiClient.received(ADD)).toEqual([]);

  const address = screen.getByPlaceholderText('name@example.com');
  fireEvent.change(address, { target: { value: 'ana@studio.example' } });
  await press('Confirm Delete Request');
  await waitFor(() => expect(onDeleteConfirm).toHaveBeenCalledTimes(1));
  expect(apiClient.received(ADD)).toEqual([
    {
      requestSource: 'addedByAdmin',
      sendDeleteEmail: true,
      contactEmail: 'ana@studio.example',
      emailBody: null, // the service has the same text
    },
  ]);
});

test('a letter that was begun outlasts the back button, until it is sent', async () => {
  const { apiClient } = await openDialog(ana, null);
  const getLetter = () => screen.findByDisplayValue<HTMLTextAreaElement>(/^Hi /);
  const letter = 'Hi Ana, as we said on the phone.';
  await press('Add Delete Request');
  fireEvent.change(await getLetter(), { target: { value: letter } });
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByText('Send delete email')).toBeNull());

  await press('Add Delete Request');
  expect((await getLetter()).value).toBe(letter);
  await press('Confirm Delete Request');
  await waitFor(() => expect(screen.queryByText('Send delete email')).toBeNull());
  expect(apiClient.received(ADD)).toMatchObject([{ emailBody: letter }]);

  await press('Add Delete Request');
  expect((await getLetter()).value).not.toBe(letter);
});

test('what waits in the queue can be done at once, in the way that is possible', async () => {
  const { apiClient } = await openDialog(ana, { requestStatus: 'queued_for_processing' }, false);
  await screen.findByText('Profile Already Queued for Removal');
  await press('Clear and Lock');
  await screen.findByText(/immediately clear and lock the profile/);
  await press('Clear and Lock');
  expect(apiClient.received('POST /v2/admin/profiles/ana/clear-and-lock')).toHaveLength(1);
});

test('a profile whose request a colleague has called off is not deleted', async () => {
  const { apiClient, onDeleteConfirm } = await openDialog(ana, { requestStatus: 'queued_for_processing' });
  await press('Delete');
  apiClient.on('GET /v2/admin/profiles/ana/delete-request', { adminProfileSupportRequest: [] });
  await press('Delete');
  await screen.findByText(/A colleague has decided/);
  await waitFor(() => expect(screen.queryByText(/This will bypass/)).toBeNull());
  expect(apiClient.received('POST /v2/admin/profile/delete')).toEqual([]);
  expect(onDeleteConfirm).not.toHaveBeenCalled();
});

test('a profile that is gone only says so', async () => {
  await openDialog(ana, { requestStatus: 'processing_completed' });
  await screen.findByText('Profile Removed');
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});
