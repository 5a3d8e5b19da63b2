import { fireEvent, render, screen } from '@testing-library/react';

import { CurrentSessionContext } from '@/core/session/SessionProvider';
import { LOGGED_IN_LINKING_CONFIG } from '@/navigation/paths/linkingConfig';
import { linkingRef, navigationRef } from '@/navigation/router';

import { createSession } from '../../../../test/members';
import { TextWithLinks } from './TextWithLinks';

const APP = 'https://www.pelgra.com';

test.each([
  { address: `${APP}/jobs/photographer-in-paris-x1`, screen: 'job-post-detail' },
  { address: 'pelgra.com/ben/lists/best', screen: 'work-list' },
  { address: `${APP}/works/dawn-x1`, screen: 'standalone-work-detail' }, // above the text, not in the feed
  { address: `${APP}/ana/settings`, screen: 'settings-list' },
  { address: `${APP}/ben/settings` }, // somebody else's
  { address: `${APP}/admin/works` },
  { address: `${APP}/blog` },
  { address: `${APP}/saved` },
  { address: `${APP}/press-kit.pdf` },
  { address: `${APP}/vela/admin/submissions/7/download?as=zip` },
  // Their pages do something as soon as they open.
  { address: `${APP}/vela/submissions/spring/start` },
  { address: `${APP}/ana/verify-ownership?token=t` },
  { address: `${APP}/token-login?token=t` },
  { address: `${APP}/start?invite=x` },
  { address: `${APP}/email-opt-out/a` },
  { address: `${APP}.example/jobs/x-1` },
  { address: `${APP}@elsewhere.example/jobs/x-1` },
  { address: `${APP}:81/jobs/x-1` },
  { address: 'mailto:jobs@www.pelgra.com' },
])('$address opens in the app: $screen', ({ address, screen: routeName }) => {
  const dispatch = vi.fn();
  navigationRef.current = { dispatch, isReady: () => true, getRootState: () => ({ key: 'root' }) } as never;
  linkingRef.current = { config: LOGGED_IN_LINKING_CONFIG } as never;
  onTestFinished(() => {
    navigationRef.current = null;
    linkingRef.current = null;
  });
  globalThis.pelgraOpenedAddresses = [];
  vi.spyOn(window, 'open').mockReturnValue(null);

  render(
    <CurrentSessionContext value={createSession()}>
      <TextWithLinks body={address} />
    </CurrentSessionContext>,
  );
  fireEvent.click(screen.getByRole('link'));
  expect(globalThis.pelgraOpenedAddresses).toHaveLength(routeName ? 0 : 1);
  expect(dispatch.mock.lastCall?.[0].payload.name).toBe(routeName);
});
