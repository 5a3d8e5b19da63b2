import { fireEvent, screen } from '@testing-library/react';

import { navigateToPath } from '@/navigation/paths/navigateToPath';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { OrgSetupFrame } from './OrgSetupFrame';

vi.mock('@/navigation/paths/navigateToPath', () => ({ navigateToPath: vi.fn() }));

const editor = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, managedProfile: vela, title: 'Editor' }] },
};

test.each([
  { who: 'an editor', session: editor, isThere: true, paths: ['/my-org?slug=vela'] },
  { who: 'staff', session: createSession({ securityLevel: 40 }), isThere: true, paths: ['/vela'] },
  { who: 'an editor who went elsewhere meanwhile', session: editor, isThere: false, paths: [] },
])('$who is led to $paths', async ({ session, isThere, paths }) => {
  vi.mocked(navigateToPath).mockClear();
  const account = { ...createSession(), profile: vela };
  renderInApp(
    <OrgSetupFrame eventType="viewedLinksSetupScreen" title="Links Setup">
      {({ onContinue }) => <button onClick={onContinue}>Continue</button>}
    </OrgSetupFrame>,
    {
      apiClient: new PretendApi().on('GET /v2/profiles/vela/account', { session: [account] }),
      session,
      route: { name: 'links-setup', params: { slug: 'vela' } },
      router: { isFocused: () => isThere },
    },
  );
  fireEvent.click(await screen.findByText('Continue'));
  expect(vi.mocked(navigateToPath).mock.calls).toEqual(paths.map((path) => [path]));
});
