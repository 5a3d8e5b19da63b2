import { config } from '@/core/settings/config';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import { getFullWebPathFromRoute } from '@/navigation/paths/webPaths';

import type { JobPost } from '../jobPost';
import { getJobPostRoute } from '../jobPostRoute';
import { getJobPostTitle } from '../jobPostTitle';

export function getJobPostContentShareInfo(post: JobPost): ContentShareInfo {
  return {
    contentType: 'jobPost',
    contentSlug: post.slug,
    contentUrl: `${config.appUrl}${getFullWebPathFromRoute(getJobPostRoute(post))}`,
    contentTitle: getJobPostTitle(post, { includeLocation: true }),
    isPrivateContent: false,
  };
}
