import { getBioLinkUrl, getProfileWebsiteUrl } from '@/domain/links/websiteAddresses';

import type { WebsiteTemplateSettings } from './websiteTemplateSettings';

export interface PreviewedPage {
  readonly profileSlug: string;
  /** Other settings than the stored ones, to see them before they are. */
  readonly templateSettings?: WebsiteTemplateSettings;
  /** "home" is the website, everything else the page of links. */
  readonly page: string;
  /** The page asks for photos where it has none. */
  readonly showAddPhotos?: boolean;
  readonly noScroll?: boolean;
}

/** Previews come from our own hosts, whatever domain the website has. */
export function getPreviewAddress(previewed: PreviewedPage): string {
  const { profileSlug, templateSettings, page, showAddPhotos, noScroll } = previewed;
  const address = page === 'home' ? getProfileWebsiteUrl(profileSlug) : getBioLinkUrl(profileSlug);
  const preview = templateSettings
    ? encodeURIComponent(JSON.stringify({ ...templateSettings, showAddPhotos, noScroll }))
    : '1';
  return `${address}?preview=${preview}`;
}
