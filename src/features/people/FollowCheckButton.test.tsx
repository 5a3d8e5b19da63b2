import { fireEvent, screen } from '@testing-library/react';

import { renderInScreen } from '../../../test/renderInScreen';
import { FollowCheckButton } from './FollowCheckButton';

test.each([
  { state: {}, label: 'Follow', calls: 'follow' },
  { state: { canFollowBack: true }, label: 'Connect', calls: 'follow' },
  { state: { canFollowBack: true, followedBack: true }, label: 'Accept', calls: 'follow' },
  { state: { followed: true }, label: 'Followed', calls: 'unfollow' },
  { state: { followed: true, canFollowBack: true }, label: 'Pending', calls: 'unfollow' },
  {
    state: { followed: true, canFollowBack: true, followedBack: true },
    label: 'Connected',
    calls: 'unfollow',
  },
])('$state reads "$label" and a press will $calls', ({ state, label, calls }) => {
  const onPress = vi.fn();
  renderInScreen(
    <FollowCheckButton
      {...state}
      onFollow={() => onPress('follow')}
      onUnfollow={() => onPress('unfollow')}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: label }));
  expect(onPress).toHaveBeenCalledExactlyOnceWith(calls);
});

test('an open request may be declined, a followed member may not', () => {
  const onDecline = vi.fn();
  renderInScreen(
    <>
      <FollowCheckButton canFollowBack followedBack onDecline={onDecline} />
      <FollowCheckButton canFollowBack followed followedBack onDecline={onDecline} />
      <FollowCheckButton declined label="Gone" onDecline={onDecline} />
    </>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(3);
  fireEvent.click(screen.getByRole('button', { name: 'Decline' }));
  expect(onDecline).toHaveBeenCalledOnce();
});
