import { openAddress } from './links';
import type { ShareApp } from './shareApps.types';

const ADDRESSES: Readonly<Record<ShareApp, string>> = {
  twitter: 'https://twitter.com/intent/tweet?url=',
  whatsApp: 'https://wa.me/?text=',
  messenger: 'https://www.messenger.com/new?link=',
};

/** The same apps have pages of their own. */
export async function openShareApp(app: ShareApp, link: string): Promise<void> {
  await openAddress(ADDRESSES[app] + encodeURIComponent(link));
}
