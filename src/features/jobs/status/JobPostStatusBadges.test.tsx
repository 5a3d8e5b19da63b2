import { screen } from '@testing-library/react';

import { createJobPost } from '../../../../test/jobPosts';
import { renderInApp } from '../../../../test/renderInApp';
import { JobPostStatusBadges } from './JobPostStatusBadges';

test('a decision that the app does not know yet is left out', () => {
  const post = createJobPost({ status: 'open', openDate: 1, moderationStatus: 'appealed' as never });
  renderInApp(<JobPostStatusBadges jobPost={post} showModerationStatus showPostStatus />);
  screen.getByText('Open');
});
