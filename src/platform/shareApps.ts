import { Linking } from 'react-native';

import type { ShareApp } from './shareApps.types';

const ADDRESSES: Readonly<Record<ShareApp, string>> = {
  twitter: 'twitter://post?message=',
  whatsApp: 'whatsapp://send?text=',
  messenger: 'fb-messenger://share?link=',
};

/** Hands a link to another app. Rejects when the phone doesn't have it. */
export async function openShareApp(app: ShareApp, link: string): Promise<void> {
  await Linking.openURL(ADDRESSES[app] + encodeURIComponent(link));
}
