import { fireEvent, screen } from '@testing-library/react';

import { PendingLevel } from '@/core/vocabulary/enums';

import { ana, createSession } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { MessageLimitsContent } from './EmptyChatContent';

const brand = { ...moss, securityLevel: PendingLevel };
const kai = { ...ana, id: 8, slug: 'kai', fullName: 'Kai Moreau' };

test.each([
  { from: { ...ana, securityLevel: PendingLevel }, completes: 'vela' },
  { from: brand, completes: 'moss' },
])('who can’t write as $from.slug yet is led to complete $completes', async ({ from, completes }) => {
  const navigate = vi.fn();
  const managedReps = [vela, brand].map((managedProfile) => ({
    id: managedProfile.id,
    title: '',
    managedProfile,
  }));
  renderInApp(<MessageLimitsContent info={{ from, to: kai, canSendMessage: false } as never} />, {
    session: { ...createSession(), detail: { managedReps } },
    router: { navigate },
  });
  fireEvent.click(await screen.findByRole('link', { name: 'Complete Setup' }));
  expect(navigate).toHaveBeenCalledWith(
    expect.objectContaining({ params: expect.objectContaining({ slug: completes }) as object }),
  );
});
