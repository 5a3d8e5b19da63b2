import { act, screen } from '@testing-library/react';

import type { NotificationMessage } from '@/core/push/inAppNotifications';
import { useNewsWatcher } from '@/member/news/useNewsWatcher';

import { renderInApp } from '../../../test/renderInApp';
import { InAppNotifications } from './InAppNotifications';

const channel = vi.hoisted(() => ({ send: (_message: NotificationMessage) => {} }));
vi.mock('@/core/push/realtime', () => ({
  subscribeToInAppNotifications(_id: number, listener: typeof channel.send) {
    channel.send = listener;
    return () => {};
  },
}));

const send = (submissionId: number) =>
  act(() =>
    channel.send({
      date: 0,
      request: {
        identifier: String(submissionId),
        trigger: null,
        content: {
          title: null,
          subtitle: null,
          body: `News of ${submissionId}`,
          sound: null,
          data: { submissionId, path: '/' },
        },
      },
    }),
  );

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
