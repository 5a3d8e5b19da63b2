import { fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { WorkLovesNotificationModal } from './WorkLovesNotificationModal';

test('whom a member has followed among those who loved a photo is still followed when they look again', async () => {
  // The notification was loaded before, and says so for as long as it stands in the inbox.
  const fan = { ...ana, id: 8, slug: 'bo', fullName: 'Bo Lind', followed: false };
  const apiClient = new PretendApi().on('POST /v2/follow-profiles', {});
  const store = createStore(getEmptyStoreState());
  const open = () =>
    renderInApp(
      <WorkLovesNotificationModal
        date={Date.now()}
        onClose={() => {}}
        onViewWork={() => {}}
        profiles={[fan]}
        work={createWork()}
      />,
      { apiClient, router: {}, store },
    );

  const first = open();
  fireEvent.click(await screen.findByLabelText('Follow: Bo Lind'));
  await waitFor(() => expect(store.getState().profilesFollowedSentSet).toEqual({ 8: true }));
  first.unmount();

  const listed = store.getState().listsById;
  open();
  await waitFor(() => expect(store.getState().listsById).not.toBe(listed)); // it has been read again
  expect(screen.getByText('Bo Lind')).toBeTruthy();
  expect(screen.queryByLabelText('Follow: Bo Lind')).toBeNull();
});
