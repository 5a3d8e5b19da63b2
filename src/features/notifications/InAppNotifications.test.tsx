import { act, screen, waitFor } from '@testing-library/react';

import type { NotificationMessage } from '@/core/push/inAppNotifications';
import { type OnboardingStatus, SessionContext, useSessionContext } from '@/core/session/SessionProvider';
import { markFirstScreenShown, whenFirstScreenShown } from '@/core/start/firstScreen';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';
import { useNewsWatcher } from '@/member/news/useNewsWatcher';

import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { InAppNotifications } from './InAppNotifications';

const channel = vi.hoisted(() => ({ send: (_message: NotificationMessage) => {} }));
vi.mock('@/core/push/realtime', () => ({
  subscribeToInAppNotifications(_id: number, listener: typeof channel.send) {
    channel.send = listener;
    return () => {};
  },
}));

const REGISTER = 'POST /v2/current-profile/register-device';

const sendNews = (body: string, data: object) =>
  act(() =>
    channel.send({
      date: 0,
      request: {
        identifier: body,
        trigger: null,
        content: { title: null, subtitle: null, body, sound: null, data: { path: '/', ...data } },
      },
    }),
  );
const send = (submissionId: number) => sendNews(`News of ${submissionId}`, { submissionId });

function SubmissionView({ id }: { readonly id: number }) {
  useNewsWatcher({
    isMeant: ({ data }) => data.submissionId === id,
    hideNotification: true,
    onReceived() {},
  });
  return null;
}

test('who opens what a notice is about needs the notice no longer', () => {
  const show = (submissionId?: number) => (
    <>
      <InAppNotifications />
      {submissionId ? <SubmissionView id={submissionId} /> : null}
    </>
  );
  const { rerender } = renderInApp(show());
  send(1);
  send(2);
  expect(screen.getByText('News of 1')).toBeTruthy();
  rerender(show(1));
  expect(screen.queryByText('News of 1')).toBeNull();
  expect(screen.getByText('News of 2')).toBeTruthy();
});

test('what a colleague writes in the name of their magazine shows in its chat alone', () => {
  renderInApp(<InAppNotifications />);
  const about = { notificationType: 'message', fromProfile: { ...ana, id: 80 } };
  sendNews('For us', { ...about, toProfileId: ana.id });
  sendNews('By us', { ...about, toProfileId: 80 });
  expect(screen.getByLabelText('For us')).toBeTruthy();
  expect(screen.queryByLabelText('By us')).toBeNull();
});

test.each([
  { privacyLevel: 'connections_only', isReadAgain: true },
  { privacyLevel: 'public', isReadAgain: false }, // the member may be far down among them
] as const)(
  'photos of a profile that is $privacyLevel are read again once it follows the member: $isReadAgain',
  ({ privacyLevel, isReadAgain }) => {
    const ben = { ...ana, id: 8, slug: 'ben', privacyLevel };
    const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { ben } });
    const collectionId = 'profile/ben/hot';
    store.setState((prevState) =>
      addWorksToCollectionStoreState({ prevState, collectionId, newWorks: [], position: 0, complete: true }),
    );
    renderInApp(<InAppNotifications />, { store });
    sendNews('Ben accepted your invitation', {
      notificationType: 'follower',
      toProfileId: ana.id,
      fromProfile: ben,
    });
    const { profilesBySlug, workCollectionsById } = store.getState();
    expect(profilesBySlug?.ben?.followedBack).toBe(true);
    expect(workCollectionsById?.[collectionId]?.invalidatedAt != null).toBe(isReadAgain);
  },
);

test('the review of their business reaches its open page, too', async () => {
  const vela = { ...ana, id: 80, slug: 'vela', profileType: 'organization', securityLevel: 15 } as const;
  const session = {
    ...createSession(),
    detail: { managedReps: [{ id: 1, title: 'Editor', managedProfile: vela }] },
  };
  const approved = { ...createSession(), profile: { ...vela, securityLevel: 30 } };
  const apiClient = new PretendApi()
    .on('GET /v2/app-session', { session: [session] })
    .on('GET /v2/profiles/vela/account', { session: [approved] });
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { vela } });
  renderInApp(<InAppNotifications />, { apiClient, session, store });
  sendNews('Vela is approved', {
    notificationType: 'profile_approved',
    toProfileId: vela.id,
    fromProfile: ana,
  });
  await waitFor(() => expect(store.getState().profilesBySlug?.vela?.securityLevel).toBe(30));
});

test.each([
  { permission: 'granted', status: 'complete', calls: 1 },
  { permission: 'denied', status: 'complete', calls: 0 },
  { permission: 'granted', status: 'incomplete', calls: 0 }, // they are just logging in, which registers it
] as const)(
  'a start with notifications $permission registers the device $calls times where the login is $status',
  async ({ permission, status, calls }) => {
    window.pelgraPushPermission = permission;
    onTestFinished(() => {
      delete window.pelgraPushPermission;
    });
    markFirstScreenShown();
    const apiClient = new PretendApi().on(REGISTER, {});
    function Member({ onboardingStatus }: { readonly onboardingStatus: OnboardingStatus }) {
      return (
        <SessionContext value={{ ...useSessionContext(), onboardingStatus }}>
          <InAppNotifications />
        </SessionContext>
      );
    }
    const { rerender } = renderInApp(<Member onboardingStatus={status} />, { apiClient });
    await act(whenFirstScreenShown);
    rerender(<Member onboardingStatus="complete" />);
    await act(async () => {});
    expect(apiClient.received(REGISTER)).toHaveLength(calls);
  },
);
