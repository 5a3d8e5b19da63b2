import { act, renderHook } from '@testing-library/react';

import { useRefreshOnNews } from './useRefreshOnNews';

const channel = vi.hoisted(() => ({ tell: (_message: unknown) => {} }));
vi.mock('@/platform/realtime', () => ({
  connect: () => ({
    subscribe(_channel: string, _event: string, listener: typeof channel.tell) {
      channel.tell = listener;
    },
    unsubscribe() {},
    onError() {},
    onOpen() {},
  }),
}));

test.each([
  { news: 'love', jobs: 0, submissions: 0, conversations: 0 },
  { news: 'job_post_activity', jobs: 1, submissions: 0, conversations: 0 },
  { news: 'submission', jobs: 0, submissions: 1, conversations: 0 },
  { news: 'message', jobs: 1, submissions: 1, conversations: 1 },
  { news: undefined, jobs: 1, submissions: 1, conversations: 1 },
])('news of the type $news are about $jobs list of jobs', async ({ news, ...lists }) => {
  const counts = { jobs: 0, submissions: 0, conversations: 0 };
  renderHook(() => {
    useRefreshOnNews({ viewerId: 1, about: 'jobs' }, () => void (counts.jobs += 1));
    useRefreshOnNews({ viewerId: 1, about: 'submissions' }, () => void (counts.submissions += 1));
    useRefreshOnNews({ viewerId: 1, about: 'conversations' }, () => void (counts.conversations += 1));
  });
  channel.tell({ title: 'Ana', data: { notificationType: news } });
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(counts).toEqual(lists);
});
