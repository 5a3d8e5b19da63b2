import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { setValue } from '@/core/storage/storage';
import type { Profile } from '@/domain/profile/profile';

import { createSession } from '../../../test/members';
import { vela } from '../../../test/orgs';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { ProfileAdminSidebar } from './ProfileAdminSidebar';

vi.mock('@/navigation/focus', async (load) => ({ ...(await load<object>()), useRefocused: () => {} }));

const LOCK = 'POST /v2/admin/profile/lock';

async function press(words: string) {
  const found = await screen.findAllByText(words);
  await act(async () => void fireEvent.click(found.at(-1)!));
}

test('what was chosen for one organisation is not done to the next', async () => {
  await setValue('pelgra-admin-mode', { adminMode: true });
  const apiClient = new PretendApi().on(LOCK, {}).on('GET /v2/admin/profiles/north', { profile: [vela] });
  const draw = (profile: Profile) => <ProfileAdminSidebar profile={profile}>Page</ProfileAdminSidebar>;
  const session = createSession({ id: 90, securityLevel: 50 });
  const { rerender } = renderInApp(draw(vela), { apiClient, session, router: {} });
  await press('Lock');
  await press('Spam');
  await press('Permanently Banned');
  await press('Include reps');
  await press('Cancel');
  await waitFor(() => expect(screen.queryByText('Lock?')).toBeNull());

  rerender(draw({ ...vela, id: 72, slug: 'north' }));
  await press('Lock');
  await press('Lock Account');
  expect(apiClient.received(LOCK)).toMatchObject([
    { profileId: 72, lockedReason: 'spam', includeReps: true },
  ]);
});
