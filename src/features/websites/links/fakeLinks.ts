import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { normalizeContactInfo } from '@/domain/links/contactLinks';
import { getProfileWebsiteUrl, normalizeWebsite } from '@/domain/links/websiteAddresses';
import type { ProfileContact } from '@/domain/profile/profile';

import type { WebsiteLink, WebsiteSettingsRecord } from '../websiteSettings';
import { SUGGESTED_CONTACTS } from './suggestedContacts';

type LinkFields = Pick<WebsiteLink, 'title' | 'url' | 'sortOrder'> & Partial<WebsiteLink>;

let lastFakeId = 0;

/** A link that the service doesn't have yet. */
export function getFakeLink(fields: LinkFields): WebsiteLink {
  lastFakeId -= 1;
  return {
    id: lastFakeId,
    websiteId: -1,
    description: null,
    emoji: null,
    icon: null,
    enabled: true,
    dateCreated: Date.now(),
    ...fields,
  };
}

export function isFakeLink({ id, websiteId }: Pick<WebsiteLink, 'id' | 'websiteId'>): boolean {
  return id < 0 || websiteId < 0;
}

/** Tells whether a suggestion became this link: the service gives it another id. */
export const isSameLink = (a: WebsiteLink) => (b: WebsiteLink) => a.url === b.url && a.title === b.title;

/** What the page of links could begin with: everywhere that the member can be found already. */
export function getInitialWebsiteLinks(
  settings: WebsiteSettingsRecord,
  profileSlug: string,
  contact: ProfileContact,
): WebsiteLink[] {
  const info = normalizeContactInfo(contact);
  const websiteUrl = settings.enabled ? getProfileWebsiteUrl(profileSlug, settings) : info.website;
  const rows = [
    {
      url: `${config.appUrl}/${profileSlug}`,
      title: t('myPelgraProfile'),
      description: t('pelgraProfileDescription'),
    },
    ...SUGGESTED_CONTACTS.map(([name, title]) => ({ url: info[name], title: t(title) })),
    { url: websiteUrl, title: t('myWebsite'), icon: 'website' },
  ];
  return rows
    .flatMap(({ url, ...fields }) => (url ? { url: normalizeWebsite(url), ...fields } : []))
    .map((fields, index) => getFakeLink({ ...fields, sortOrder: index + 1 }));
}
