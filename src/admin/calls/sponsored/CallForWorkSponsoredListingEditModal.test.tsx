import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { PretendApi } from '../../../../test/PretendApi';
import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { CallForWorkSponsoredListingEditModal } from './CallForWorkSponsoredListingEditModal';
import type { CallForWorkSponsoredListing } from './sponsoredListingApi';

test('a new note leaves a listing the hours it runs, and the end that a colleague gave it', async () => {
  const SAVE = 'POST /v2/admin/calls-for-work/sponsored/3/edit';
  const listing: CallForWorkSponsoredListing = {
    id: 3,
    startDate: Date.UTC(2026, 2, 2, 20, 17), // at once, in the afternoon
    endDate: Date.UTC(2026, 2, 9, 14),
    enabled: true,
    active: true,
    note: null,
    createdBy: { fullName: 'Ida Moe' },
    dateCreated: 0,
    updatedBy: null,
    dateUpdated: null,
  };
  const stored = { ...listing, endDate: Date.UTC(2026, 2, 16, 14) };
  const apiClient = new PretendApi()
    .on('GET /v2/admin/calls-for-work/5/sponsored', { callForWorkSponsoredListing: [stored] })
    .on(SAVE, { callForWorkSponsoredListing: [stored] });
  const onSave = vi.fn();
  renderInApp(
    <CallForWorkSponsoredListingEditModal
      callForWorkId={5}
      listing={listing}
      onClose={() => {}}
      onSave={onSave}
    />,
    { apiClient },
  );
  const note = screen.getByPlaceholderText('Add note ...');
  await act(async () => void fireEvent.change(note, { target: { value: 'Paid' } }));
  await press('Save');
  await waitFor(() => expect(onSave).toHaveBeenCalledWith(stored));
  const { startDate, endDate } = stored;
  expect(apiClient.received(SAVE)).toEqual([
    { startDate, endDate, useDefaultStartTime: false, useDefaultEndTime: false, note: 'Paid' },
  ]);
});

test('the note of a new listing outlasts the back button', () => {
  const open = () =>
    renderInApp(
      <CallForWorkSponsoredListingEditModal
        callForWorkId={5}
        listing={null}
        onClose={() => {}}
        onSave={() => {}}
      />,
    );
  const getNote = () => screen.getByPlaceholderText<HTMLTextAreaElement>('Add note ...');
  const { unmount } = open();
  fireEvent.change(getNote(), { target: { value: 'Paid until May' } });
  unmount();
  open();
  expect(getNote().value).toBe('Paid until May');
});
