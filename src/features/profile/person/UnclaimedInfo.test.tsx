import { fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { setValue } from '@/core/storage/storage';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { UnclaimedInfo } from './UnclaimedInfo';

const CLAIM = 'POST /v2/profiles/second/request-merge';
const data = { message: 'Somebody has claimed this profile already.' };
const refusal = new ApiError(new Response(), { status: 'userError', payload: [], data }, { url: '' });

test('who was too late to claim a profile reads so, and then finds the page as it is by now', async () => {
  await setValue('mergeRequests', null);
  const known = createSession();
  const session = { ...known, account: { ...known.account, googleAuthorized: true } };
  const onRefresh = vi.fn();
  renderInApp(
    <UnclaimedInfo
      isInviteRecipient={false}
      onRefresh={onRefresh}
      profile={{ ...ana, id: 20, slug: 'second', securityLevel: 0 }}
    />,
    { apiClient: new PretendApi().on(CLAIM, refusal), session, route: { name: 'profile' }, router: {} },
  );
  await press('Claim Profile');
  await press('No, never mind');
  expect(onRefresh).not.toHaveBeenCalled();

  await press('Claim Profile');
  await press('Yes, this is me');
  await screen.findByText(data.message);
  expect(onRefresh).not.toHaveBeenCalled();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await vi.waitFor(() => expect(onRefresh).toHaveBeenCalledOnce());
});
