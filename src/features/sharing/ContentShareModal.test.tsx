import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';
import * as clipboard from '@/platform/clipboard';

import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { ContentShareModal } from './ContentShareModal';

test('who speaks for a magazine chooses whose invitation the link is', async () => {
  const copy = vi.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  const vela: Profile = { ...ana, id: 21, slug: 'vela', fullName: 'Vela' };
  const session = {
    ...createSession(),
    detail: { managedReps: [{ id: 1, title: 'Editor', managedProfile: vela }] },
  };
  const content = {
    contentType: 'work',
    contentSlug: 'dawn',
    contentTitle: 'Dawn',
    contentUrl: 'https://pelgra.test/works/dawn',
    isPrivateContent: false,
  } as const;
  renderInApp(<ContentShareModal {...content} onClose={() => {}} showProfileSearch={false} />, {
    apiClient: new PretendApi().on('POST /v2/content-share', {}),
    session,
  });

  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Ana Prado' })));
  fireEvent.click(await screen.findByRole('button', { name: 'Vela' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Copy Link' }));
  await waitFor(() => expect(copy).toHaveBeenCalledWith('https://pelgra.test/works/dawn?r=21'));
});
