import { getBioLinkUrl, getProfileWebsiteUrl } from '@/domain/links/websiteAddresses';
import { getServedAddress } from '@/domain/websites/servedAddress';

import type { WebsiteSettingsRecord } from './websiteSettings';

/** Has the public pages rebuild themselves from the current settings, and waits for nothing. */
export function revalidateWebsite(settings: WebsiteSettingsRecord, slug: string): void {
  if (settings.enabled) askToRebuild(getProfileWebsiteUrl(slug, settings));
  if (settings.bioLinksEnabled) askToRebuild(getBioLinkUrl(slug, settings));
}

function askToRebuild(url: string) {
  // The pages may lie on a member's own domain: no cookies for them.
  fetch(getServedAddress(`${url}?revalidate=1`), { credentials: 'omit' }).catch((error: unknown) => {
    console.error('Error revalidating', error);
  });
}
