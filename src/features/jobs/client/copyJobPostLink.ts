import type { ApiClient } from '@/core/api/ApiClient';
import { t } from '@/core/texts/translations';
import { trackContentShare } from '@/core/tracking/tracking';
import type { JobPost } from '@/domain/jobs/jobPost';
import { copyText } from '@/platform/clipboard';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { getJobPostContentShareInfo } from './getJobPostContentShareInfo';

/** Puts a post's address on the clipboard, and counts that as a share. */
export async function copyJobPostLink(apiClient: ApiClient, post: JobPost) {
  const { contentType, contentSlug: slug, contentUrl } = getJobPostContentShareInfo(post);
  const logFailure = (error: unknown) => console.log('Error copying to clipboard', error);
  if (!(await copyText(contentUrl).catch(logFailure))) return;

  showActionFeedback({ type: 'info', message: t('linkCopied') });
  trackContentShare(apiClient, { contentType, slug, shareType: 'copyLink', shareParams: null }).catch(
    logFailure,
  );
}
