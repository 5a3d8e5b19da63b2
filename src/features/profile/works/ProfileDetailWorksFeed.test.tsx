import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileDetailWorksFeed } from './ProfileDetailWorksFeed';

const ben: Profile = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Okoye', detail: {} };

function Works({ profile, session }: { readonly profile: Profile; readonly session: Session }) {
  const collectionId = `profile/${profile.slug}/hot`;
  return (
    <ProfileDetailWorksFeed
      collectionId={collectionId}
      containerHeight={800}
      containerWidth={400}
      fetcherResult={useWorkCollectionFetcher({ collectionId })}
      isOwner={false}
      profile={profile}
      session={session}
      workDetailRouteName="profile-work-detail"
      worksType="hot"
    />
  );
}

function setUp(profile: Partial<Profile>, session: Session = createSession()) {
  const apiClient = new PretendApi().on('GET /v2/profiles/ben/hot-works', { work: [] });
  apiClient.on('POST /v2/follow-profiles', {});
  renderInApp(
    <WindowScrollView>
      <Works profile={{ ...ben, ...profile }} session={session} />
    </WindowScrollView>,
    { apiClient, session },
  );
  return apiClient;
}

test.each([
  { name: 'an empty portfolio', profile: {}, session: createSession(), text: 'No public photos to show' },
  {
    name: 'a closed one to members',
    profile: { privacyLevel: 'members_only' },
    session: {},
    text: 'Join for free',
  },
  {
    name: 'one that asked to wait',
    profile: { privacyLevel: 'connections_only', followed: true },
    session: createSession(),
    text: 'Awaiting Response',
  },
] satisfies { name: string; profile: Partial<Profile>; session: Session; text: string }[])(
  '$name says: $text',
  async ({ profile, session, text }) => {
    setUp(profile, session);
    await screen.findByText(text);
  },
);

test('an accepted invitation opens the works', async () => {
  const api = setUp({ privacyLevel: 'connections_only', followedBack: true });
  const countRequests = () => api.requests.filter(({ name }) => name.endsWith('hot-works')).length;
  fireEvent.click(await screen.findByText('Connect'));
  await screen.findByText('No public photos to show');
  await waitFor(() => expect(countRequests()).toBe(2));
});
