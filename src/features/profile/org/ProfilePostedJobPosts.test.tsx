import { act, screen, waitFor } from '@testing-library/react';

import type { JobPost } from '@/domain/jobs/jobPost';
import { Text } from '@/ui/theme/Text';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfilePostedJobPosts } from './ProfilePostedJobPosts';

const PATH = 'GET /v2/profiles/vela/posted-job-posts';

const createPost = (id: number, specialtyName: string) =>
  ({
    id,
    slug: `post${id}`,
    specialtyName,
    jobType: 'editorial',
    maxAcceptedContracts: 1,
    targetLocation: null,
    requiredCountryCode: null,
    timeline: 'urgent',
    openDate: 1000,
    isPaid: false,
  }) as JobPost;

test('a profile’s open jobs are fetched', async () => {
  const apiClient = new PretendApi().on(PATH, { jobPost: [createPost(1, 'Retoucher')] });
  renderInApp(<ProfilePostedJobPosts profile={{ slug: 'vela' }} />, { apiClient });
  expect(await screen.findByRole('link', { name: 'Seeking Retoucher for Editorial' })).toBeTruthy();
  expect(apiClient.asked(PATH)).toMatchObject([{ statuses: 'open', offset: '0', limit: '20' }]);
});

test.each([{ posts: [createPost(2, 'Model')] }, { posts: [] }])(
  'jobs that the page has already are not asked for again',
  async ({ posts }) => {
    const apiClient = new PretendApi().on(PATH, { jobPost: [createPost(1, 'Retoucher')] });
    renderInApp(<ProfilePostedJobPosts initialJobPosts={posts} profile={{ slug: 'vela' }} />, { apiClient });
    await expect(screen.findByText('Retoucher', {}, { timeout: 50 })).rejects.toThrow();
    expect(screen.queryAllByRole('link')).toHaveLength(posts.length);
    expect(apiClient.requests).toEqual([]);
  },
);

test.each([
  { wait: 1000, before: [], after: ['Retoucher', 'Portfolio'] },
  { wait: 4000, before: ['Portfolio'], after: ['Portfolio'] },
])('jobs that come after $wait ms push nothing down', async ({ wait, before, after }) => {
  vi.useFakeTimers();
  const late = createDelayedAnswer();
  const apiClient = new PretendApi().on(PATH, late.answer);
  const page = (
    <ProfilePostedJobPosts profile={{ slug: 'vela' }}>
      <Text>Portfolio</Text>
    </ProfilePostedJobPosts>
  );
  renderInApp(page, { apiClient });
  const getSeen = () =>
    screen.queryAllByText(/Retoucher|Portfolio/).flatMap((text) => (isSeen(text) ? text.textContent : []));
  const isSeen = ({ parentElement }: HTMLElement) => getComputedStyle(parentElement!).opacity !== '0';
  await act(() => vi.advanceTimersByTimeAsync(wait));
  expect(getSeen()).toEqual(before);
  await act(async () => late.resolve({ jobPost: [createPost(1, 'Retoucher')] }));
  expect(getSeen()).toEqual(after);
  vi.useRealTimers();
});

test('who pulls the page down sees a job that was posted since', async () => {
  const apiClient = new PretendApi().on(PATH, { jobPost: [] });
  const route = { name: 'profile', params: { refreshedAt: 0 } };
  const view = () => <ProfilePostedJobPosts profile={{ slug: 'vela' }} />;
  const { rerender } = renderInApp(view(), { apiClient, route });
  await waitFor(() => expect(apiClient.asked(PATH)).toHaveLength(1));
  await act(async () => {});

  apiClient.on(PATH, { jobPost: [createPost(1, 'Retoucher')] });
  route.params = { refreshedAt: 1 };
  rerender(view());
  expect(await screen.findByRole('link', { name: 'Seeking Retoucher for Editorial' })).toBeTruthy();
});
