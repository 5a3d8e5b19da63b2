import Share from 'react-native-share';

import type { SharedLink, ShareResult } from './share.types';

/** Offers a link to the phone's other apps. */
export async function shareLink({ url, title, message }: SharedLink): Promise<ShareResult> {
  const result = await Share.open({ url, title, subject: title, message, failOnCancel: false });
  return { dismissed: !result.success, target: result.message || null };
}
