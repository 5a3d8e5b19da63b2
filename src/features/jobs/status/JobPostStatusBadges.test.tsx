import { screen } from '@testing-library/react';

import { createJobPost } from '../../../../test/jobPosts';
import { renderInApp } from '../../../../test/renderInApp';
import { JobPostStatusBanner } from './JobPostBanners';
import { JobPostStatusBadges } from './JobPostStatusBadges';

test('a decision that the app does not know yet is left out', () => {
  const post = createJobPost({ status: 'open', openDate: 1, moderationStatus: 'appealed' as never });
  renderInApp(<JobPostStatusBadges jobPost={post} showModerationStatus showPostStatus />);
  screen.getByText('Open');
});

test('a post that its client closed before it opened is not going to open', () => {
  const jobPost = createJobPost({ status: 'canceled', openDate: Date.now() + 86_400_000 });
  renderInApp(
    <>
      <JobPostStatusBanner jobPost={jobPost} />
      <JobPostStatusBadges jobPost={jobPost} showPostStatus />
    </>,
  );
  expect(screen.getAllByText('Canceled')).toHaveLength(2);
  expect(screen.queryByText('Scheduled')).toBeNull();
});
