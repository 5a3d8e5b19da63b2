import { config } from '@/core/settings/config';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { getJobPostTitle } from '@/domain/jobs/jobPostTitle';
import { getFullWebPathFromRoute } from '@/navigation/paths/webPaths';

export function getJobPostContentShareInfo(post: JobPost): ContentShareInfo {
  return {
    contentType: 'jobPost',
    contentSlug: post.slug,
    contentUrl: `${config.appUrl}${getFullWebPathFromRoute(getJobPostRoute(post))}`,
    contentTitle: getJobPostTitle(post, { includeLocation: true }),
    isPrivateContent: false,
  };
}
