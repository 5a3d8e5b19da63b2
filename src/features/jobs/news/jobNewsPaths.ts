import { getCleanJobPostSlug } from '@/domain/jobs/jobPostRoute';
import { readWebPath } from '@/navigation/paths/readWebPath';
import type { PushContent } from '@/platform/push.types';

type Content = Pick<PushContent, 'data'>;

/** Whether a notification leads to a job post, or to somebody's application for it. */
export function isNotificationForJobPost(content: Content, jobPostSlug: string): boolean {
  const url = readWebPath(content.data?.path);
  const slugs = url
    ? [getSlugFromPostPath(url), getCleanJobPostSlug(url.searchParams.get('jobPostSlug'))]
    : [];
  return slugs.some((slug) => slug !== null && slug === getCleanJobPostSlug(jobPostSlug));
}

/** Whether a notification leads to a contract, or to its post. */
export function isNotificationForJobContract(
  content: Content,
  contractId: number,
  jobPostSlug: string,
): boolean {
  const url = readWebPath(content.data?.path);
  if (!url) return false;
  const isItsPath = url.pathname.startsWith('/job-contract-detail');
  if (isItsPath && Number(url.searchParams.get('contractId')) === contractId) return true;
  const slug = getSlugFromPostPath(url);
  return slug !== null && slug === getCleanJobPostSlug(jobPostSlug);
}

function getSlugFromPostPath({ pathname }: URL): string | null {
  return getCleanJobPostSlug(/^\/jobs\/([^/]+)$/.exec(pathname)?.[1]);
}
