import type { ApiClient } from '@/core/api/ApiClient';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackContentShare } from '@/core/tracking/tracking';
import { getWebsiteContentShareInfo } from '@/domain/links/websiteAddresses';
import { copyText } from '@/platform/clipboard';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

interface CopiedWebsite {
  readonly apiClient: ApiClient;
  readonly websiteUrl: string;
  readonly profileSlug: string;
  readonly title: string;
}

export async function onCopyWebsiteLink({ apiClient, websiteUrl: url, profileSlug, title }: CopiedWebsite) {
  const isCopied = await copyText(url).catch(() => false);
  const { contentType, contentSlug } = getWebsiteContentShareInfo({ profileSlug, url, title });
  trackContentShare(apiClient, { contentType, slug: contentSlug, shareType: 'copyLink' }).catch(reportError);
  if (isCopied) showActionFeedback({ type: 'info', message: t('copied') });
}
