import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Button } from 'react-native';

import type { Session } from '@/core/session/session';
import * as links from '@/navigation/paths/navigateToPath';

import { setAppVisible } from '../../../test/appVisibility';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import type { LimitedMemberAction } from './limitedMemberRules';
import { useLimitedMemberInfoModal } from './useLimitedMemberInfoModal';

interface ActionButtonProps {
  readonly source: LimitedMemberAction;
  readonly act: () => void;
  readonly redirectIfLoggedOut?: boolean;
}

function ActionButton({ source, act: onSuccess, redirectIfLoggedOut }: ActionButtonProps) {
  const [modal, check] = useLimitedMemberInfoModal();
  return (
    <>
      <Button onPress={() => check({ source, onSuccess, opts: { redirectIfLoggedOut } })} title="Act" />
      {modal}
    </>
  );
}

async function pressAction(session: Session, props: Omit<ActionButtonProps, 'act'>) {
  const onSuccess = vi.fn();
  renderInApp(<ActionButton {...props} act={onSuccess} />, { session });
  await act(async () => void fireEvent.click(screen.getByText('Act')));
  return onSuccess.mock.calls.length > 0;
}

const org = { ...ana, id: 80, slug: 'vela', profileType: 'organization', securityLevel: 10 } as const;
const orgRep: Session = {
  ...createSession({ securityLevel: 10 }),
  detail: { managedReps: [{ id: 1, title: 'Editor', managedProfile: org }] },
};

test('a member who may do it does it', async () => {
  expect(await pressAction(createSession(), { source: 'comment' })).toBe(true);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test.each([
  {
    who: 'a new member',
    session: createSession({ securityLevel: 10 }),
    reads: 'Complete your profile to comment',
    next: 'Add Photos',
  },
  {
    who: 'a rejected member',
    session: createSession({ securityLevel: 15 }),
    reads: 'Update your profile to comment',
    next: 'Update Your Profile',
  },
  {
    who: 'a member of a new business',
    session: orgRep,
    reads: 'Your profile must be approved to comment',
    next: 'Close',
  },
])('$who learns why comments have to wait', async ({ session, reads, next }) => {
  expect(await pressAction(session, { source: 'comment' })).toBe(false);
  expect(screen.getByText(reads)).toBeTruthy();
  expect(screen.getByText(next)).toBeTruthy();
});

test('who is approved while they read why they have to wait, reads no more of it', async () => {
  const approved = createSession();
  const apiClient = new PretendApi().on('GET /v2/app-session', { session: [approved] });
  renderInApp(<ActionButton act={() => {}} source="follow" />, {
    apiClient,
    session: createSession({ securityLevel: 10 }),
  });
  await act(async () => void fireEvent.click(screen.getByText('Act')));
  screen.getByText('Complete your profile to follow members');
  setAppVisible(false);
  setAppVisible(true);
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

test('a visitor is sent to the start screen where the caller wants that', async () => {
  const navigate = vi.spyOn(links, 'navigateToPath').mockReturnValue(true);
  expect(await pressAction({}, { source: 'loveWork', redirectIfLoggedOut: true })).toBe(false);
  expect(navigate.mock.calls).toEqual([['/start?source=loveWork&target=']]);
  expect(screen.queryByRole('dialog')).toBeNull();
});
