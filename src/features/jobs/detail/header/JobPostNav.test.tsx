import { screen } from '@testing-library/react';

import { createJobPost } from '../../../../../test/jobPosts';
import { ana } from '../../../../../test/members';
import { renderInApp } from '../../../../../test/renderInApp';
import { JobPostNav } from './JobPostNav';

test.each([
  { status: 'applicationsClosed', isOwn: true, hasMore: true },
  { status: 'canceled', isOwn: true, hasMore: false }, // nothing is left to do
  { status: 'canceled', isOwn: false, hasMore: true },
] as const)('$status, own: $isOwn, more to do: $hasMore', ({ status, isOwn, hasMore }) => {
  const posterProfile = isOwn ? ana : { ...ana, id: 50, slug: 'vela' };
  renderInApp(<JobPostNav jobPost={createJobPost({ status, posterProfile })} onRefresh={() => {}} />, {
    router: {},
  });
  expect(screen.queryAllByLabelText('More')).toHaveLength(hasMore ? 1 : 0);
});
