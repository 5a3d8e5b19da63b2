import { fireEvent, screen } from '@testing-library/react';

import { ana, createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { ConversationHeader } from './ConversationHeader';

const kai = { ...ana, id: 8, slug: 'kai', fullName: 'Kai Moreau' };

test.each([
  { otherProfile: kai, otherSlug: 'kai' },
  { otherProfile: vela, otherSlug: 'ana' }, // her own magazine wrote to her
])(
  'an editor goes on in the name of her magazine: the other side is $otherSlug',
  async ({ otherProfile, otherSlug }) => {
    const navigate = vi.fn();
    const session = createSession();
    const managedReps = [{ id: 1, title: 'Editor', managedProfile: vela }];
    renderInApp(
      <ConversationHeader
        conversation={{ id: 5, participants: [], dateStarted: 1000, latestMessage: null }}
        onRefresh={() => {}}
        otherProfile={otherProfile}
        profile={ana}
        showOtherProfile={false}
        viewerSession={{ ...session, detail: { managedReps } }}
      />,
      { router: { navigate } },
    );
    fireEvent.click(screen.getByRole('button', { name: 'Ana Prado' }));
    fireEvent.click(await screen.findByRole('button', { name: 'Vela' }));
    expect(navigate).toHaveBeenCalledWith(
      expect.objectContaining({ params: expect.objectContaining({ slug: 'vela', otherSlug }) as object }),
    );
  },
);
