import { copyText } from './clipboard';
import type { SharedLink, ShareResult } from './share.types';

/** Browsers without a share sheet copy the link. */
export async function shareLink({ url, title, message }: SharedLink): Promise<ShareResult> {
  if (!navigator.share) return { dismissed: !(await copyText(url)), target: null };
  try {
    await navigator.share({ url, title, text: message });
    return { dismissed: false, target: null };
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError')
      return { dismissed: true, target: null };
    throw error;
  }
}
