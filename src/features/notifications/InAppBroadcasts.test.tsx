import { screen } from '@testing-library/react';

import type { BroadcastMessage } from '@/member/news/broadcastMessage';
import { createLocalBroadcast } from '@/member/news/localBroadcasts';
import { NotificationContext, type NotificationContextValue } from '@/member/news/NotificationProvider';
import { getLastTap } from '@/platform/push';
import type { PushTap } from '@/platform/push.types';

import { wait } from '../../../test/drag';
import { ana } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { InAppBroadcasts } from './InAppBroadcasts';

vi.mock('@/platform/push', async (importOriginal) => ({
  ...(await importOriginal<typeof import('@/platform/push')>()),
  getLastTap: vi.fn(() => null),
}));

const say = (id: number, body: string): BroadcastMessage =>
  createLocalBroadcast({ id, displayType: 'chatBubble', title: '', body, showPseudoNotification: false });

test('what staff tell shows over the page, unless the member started the app by pressing it', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const data = { notificationType: 'broadcast_message', contentId: 1, toProfileId: ana.id, fromProfile: {} };
  const tap = { notification: { request: { identifier: '1', content: { data } } } };
  vi.mocked(getLastTap).mockReturnValue(tap as unknown as PushTap);

  const unseenBroadcasts = [say(1, 'How do you find your team?'), say(2, 'Our survey is out')];
  const news = { infoBySlug: { ana: { unseenBroadcasts } }, refreshCounts: async () => {} };
  renderInApp(
    <NotificationContext value={news as unknown as NotificationContextValue}>
      <InAppBroadcasts />
    </NotificationContext>,
  );
  await wait(2000);
  screen.getByText('Our survey is out');
  expect(screen.queryByText('How do you find your team?')).toBeNull();
});
