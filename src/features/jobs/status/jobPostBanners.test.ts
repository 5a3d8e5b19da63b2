import type { JobPost } from '@/domain/jobs/jobPost';

import { getJobPostDistributionBanner, shouldShowJobPostDistributionBanner } from './jobPostBanners';

const DAY = 86_400_000;

test.each<{
  status: JobPost['status'];
  moderation: JobPost['moderationStatus'];
  opensIn: number;
  banner: string | null;
  isShown: boolean;
}>([
  { status: 'open', moderation: 'approved', opensIn: -1, banner: null, isShown: false },
  { status: 'open', moderation: 'appealed' as never, opensIn: -1, banner: null, isShown: false }, // newer than the app
  { status: 'open', moderation: 'approved', opensIn: 1, banner: 'scheduled', isShown: true },
  { status: 'open', moderation: 'under_review', opensIn: 1, banner: 'scheduled', isShown: true },
  { status: 'open', moderation: 'rejected', opensIn: 1, banner: 'rejected', isShown: true },
  {
    status: 'applicationsClosed',
    moderation: 'restricted',
    opensIn: -1,
    banner: 'restricted',
    isShown: true,
  },
  { status: 'filled', moderation: 'restricted', opensIn: -1, banner: 'restricted', isShown: false },
  { status: 'canceled', moderation: 'approved', opensIn: 1, banner: null, isShown: false }, // closed before it opened
  { status: 'draft', moderation: 'under_review', opensIn: -1, banner: 'under_review', isShown: false },
  { status: 'draft', moderation: 'rejected', opensIn: -1, banner: 'rejected', isShown: true },
])(
  '$status, $moderation, opens in $opensIn days: $banner',
  ({ status, moderation, opensIn, banner, isShown }) => {
    const jobPost = { status, moderationStatus: moderation, openDate: Date.now() + opensIn * DAY };
    expect(getJobPostDistributionBanner(jobPost)).toBe(banner);
    expect(shouldShowJobPostDistributionBanner({ jobPost, isClient: true })).toBe(isShown);
    expect(shouldShowJobPostDistributionBanner({ jobPost, isClient: false })).toBe(false);
  },
);
