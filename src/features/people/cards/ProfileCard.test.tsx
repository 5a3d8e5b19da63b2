import { fireEvent, screen } from '@testing-library/react';

import { AlertDialogs } from '@/ui/dialogs/alertDialogs';

import { ana } from '../../../../test/members';
import { renderInScreen } from '../../../../test/renderInScreen';
import { ProfileCard } from './ProfileCard';

const act = () => {};

test.each([
  { name: 'a member who is not followed', card: { followed: false }, shows: ['Follow'] },
  { name: 'an open invitation', card: { followed: true, canFollowBack: true }, shows: ['Pending'] },
  {
    name: 'a connection',
    card: { followed: true, canFollowBack: true, followedBack: true },
    shows: ['Connected'],
  },
  { name: 'a followed organisation', card: { followed: true }, shows: ['Followed'] },
  { name: 'nobody to follow', card: {}, shows: [] },
  { name: 'somebody without an owner', card: { profile: { ...ana, securityLevel: 0 } }, shows: ['Invite'] },
  {
    name: 'a blocked member in a credit of one’s own',
    card: { followed: false, isOwner: true, profile: { ...ana, blockStatus: 'blockedByViewer' as const } },
    credit: { onEdit: act, onRemove: act },
    shows: ['Edit credit', 'Remove credit'],
  },
  {
    name: 'a blocked member',
    card: { followed: false, profile: { ...ana, securityLevel: 0, blockStatus: 'blockedByOther' as const } },
    shows: [],
  },
  {
    name: 'a locked member',
    card: { followed: false, profile: { ...ana, locked: true } },
    shows: ['the card itself'],
  },
])('$name shows $shows', ({ card, credit, shows }) => {
  renderInScreen(
    <ProfileCard onFollow={act} onInvite={act} onUnfollow={act} profile={ana} {...card} {...credit} />,
  );
  const labels = screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));
  expect(labels.map((label) => label?.replace(': Ana Prado', '') ?? 'the card itself')).toEqual(shows);
});

test('a deleted profile says so instead of opening', async () => {
  const onSelectProfile = vi.fn();
  renderInScreen(
    <>
      <ProfileCard onSelectProfile={onSelectProfile} profile={{ ...ana, deletedDate: 1 }} />
      <AlertDialogs />
    </>,
  );
  fireEvent.click(screen.getByRole('button', { name: /^Ana Prado/ }));
  await screen.findByText('Profile removed');
  expect(onSelectProfile).not.toHaveBeenCalled();
});
