import type { ApiClient } from '@/core/api/ApiClient';
import { isRecord } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { type ContentShareInfo, trackContentShare } from '@/core/tracking/tracking';
import { shareLink } from '@/platform/share';
import { tellFailure } from '@/ui/dialogs/tellFailure';

/** Whether the device has a share sheet of its own. */
export const supportsNativeShare = (): boolean => true;

/** Offers a link to the device's other apps, and counts the share when the member goes through with it. */
export async function showAndTrackNativeShare(
  apiClient: ApiClient,
  { contentUrl, contentTitle, contentType, contentSlug }: ContentShareInfo,
): Promise<void> {
  try {
    const { dismissed, target } = await shareLink({ url: contentUrl, title: contentTitle });
    if (dismissed) return;
    const share = { contentType, slug: contentSlug, shareType: target || 'unknown' };
    await trackContentShare(apiClient, share).catch(ignoreFailure);
  } catch (error) {
    if (isRecord(error) && error.name === 'AbortError') return;
    tellFailure(error, t('problemSharing'));
  }
}

/** The share itself has happened; only its count is lost. */
export function ignoreFailure(error: unknown) {
  console.log('Content share was not counted', error);
}
