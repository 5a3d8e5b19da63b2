import { fireEvent, screen, waitFor } from '@testing-library/react';

import { config } from '@/core/settings/config';
import * as clipboard from '@/platform/clipboard';

import { createSession } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileWorkAddedModal } from './ProfileWorkAddedModal';

test.each([
  { profile: vela, path: '/vela?tab=latest&r=70' },
  { profile: moss, path: '/moss?tab=latest&section=featuredWork&r=71' }, // its page begins with its talents
])('whoever gets the link of $profile.slug sees the new photos first', async ({ profile, path }) => {
  const copy = vi.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  renderInApp(<ProfileWorkAddedModal onClose={() => {}} profile={profile} />, {
    apiClient: new PretendApi().on('POST /v2/content-share', {}),
    session: createSession(),
  });
  fireEvent.click(await screen.findByRole('button', { name: 'Copy Link' }));
  await waitFor(() => expect(copy).toHaveBeenCalledWith(config.appUrl + path));
});
