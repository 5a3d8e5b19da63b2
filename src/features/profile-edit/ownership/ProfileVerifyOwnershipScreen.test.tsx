import { screen, waitFor } from '@testing-library/react';
import { StrictMode } from 'react';

import { navigateToPath } from '@/navigation/paths/navigateToPath';

import { PretendApi } from '../../../../test/PretendApi';
import { createNetworkError, press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { getOwnershipTarget } from './ownershipTarget';
import { ProfileVerifyOwnershipScreen } from './ProfileVerifyOwnershipScreen';

vi.mock('@/navigation/paths/navigateToPath', () => ({ navigateToPath: vi.fn() }));

const VERIFY = 'POST /v2/profiles/second/verify-ownership-email';

function open(apiClient: PretendApi, token: string) {
  vi.mocked(navigateToPath).mockClear();
  const params = { slug: 'second', token, target: '/profile-dupe-list?step=merge' };
  renderInApp(
    <StrictMode>
      <ProfileVerifyOwnershipScreen />
    </StrictMode>,
    { apiClient, route: { name: 'profile-verify-ownership', params }, router: {} },
  );
}

test('a token is sent once, and leads on', async () => {
  const apiClient = new PretendApi().on(VERIFY, {});
  open(apiClient, 'good');
  await waitFor(() => expect(navigateToPath).toHaveBeenCalled());
  expect(navigateToPath).toHaveBeenCalledWith('/profile-dupe-list?step=merge', { replace: true });
  expect(apiClient.received(VERIFY)).toEqual([{ token: 'good' }]);
});

test('a token that is refused leads on as well, when the member has read of it', async () => {
  open(new PretendApi().on(VERIFY, createNetworkError()), 'bad');
  await screen.findByText('Something went wrong');
  expect(navigateToPath).not.toHaveBeenCalled();
  await press('Continue');
  expect(navigateToPath).toHaveBeenCalledOnce();
});

test.each([
  { target: undefined, leadsTo: '' },
  { target: 'https://www.pelgra.com/jobs?a=1', leadsTo: '/jobs?a=1' },
  { target: '/start?a=1', leadsTo: '/?a=1' },
  { target: '/profile-dupe-list?signup=true', leadsTo: '/profile-dupe-list-logged-out?signup=true' },
  { target: '/profile-dupe-list?signup=false', leadsTo: '/profile-dupe-list?signup=false' },
  { target: '/jobs?signup=true&from=logged-out', leadsTo: '/jobs?signup=true&from=logged-out' },
])('the target $target leads to $leadsTo', ({ target, leadsTo }) => {
  expect(getOwnershipTarget(target)).toBe(leadsTo);
});
