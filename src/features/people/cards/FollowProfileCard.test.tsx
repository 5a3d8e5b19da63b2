import { screen } from '@testing-library/react';

import { ana } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { FollowProfileCard } from './FollowProfileCard';

test.each([
  { who: 'somebody who is followed', followed: true, blockStatus: null, buttons: 2 },
  { who: 'somebody new', followed: false, blockStatus: null, buttons: 1 },
  { who: 'a friend who was blocked', followed: true, blockStatus: 'blockedByViewer', buttons: 0 },
  { who: 'a stranger who was blocked', followed: false, blockStatus: 'blockedByViewer', buttons: 0 },
] as const)('the card of $who has $buttons buttons', async ({ followed, blockStatus, buttons }) => {
  renderInApp(
    <FollowProfileCard
      followedState={{ followed, followedBack: followed, canFollowBack: true, collabed: followed }}
      height={250}
      onFollow={() => {}}
      onUnfollow={() => {}}
      profile={{ ...ana, id: 8, slug: 'mara', fullName: 'Mara Lind', blockStatus }}
      showMessageAfterFollow
      work={createWork({})}
      workHeight={190}
      workWidth={145}
    />,
  );
  await screen.findByText('Mara Lind');
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});
