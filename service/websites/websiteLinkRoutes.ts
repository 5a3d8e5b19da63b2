import type { WebsiteLink } from '@/features/websites/websiteSettings';

import { plainJson, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { getOwnWebsite } from './websiteRights';
import { inOrder } from './websiteRoutes';
import type { Website } from './websites';

/** The entries of a member's page of links. */
export const websiteLinkRoutes: Routes = {
  'POST /v2/websites/:website/links': (call) => {
    const website = getOwnWebsite(call);
    const id = 1 + Math.max(website.id * 100, ...website.links.map((link) => link.id));
    const link = { ...readLink(call), id, websiteId: website.id, icon: call.bodyText('icon') };
    setLinks(website, [...website.links, { ...link, dateCreated: Date.now() }]);
  },
  'POST /v2/websites/:website/links/:link': (call) => {
    const { website, link } = getLink(call);
    const changed = { ...link, ...readLink(call) };
    setLinks(
      website,
      website.links.map((one) => (one === link ? changed : one)),
    );
  },
  'DELETE /v2/websites/:website/links/:link': (call) => {
    const { website, link } = getLink(call);
    website.links = website.links.filter((one) => one !== link);
  },
  'POST /v2/websites/:website/reorder-links': (call) => {
    const website = getOwnWebsite(call);
    website.links = inOrder(call, website.links, ({ id }) => id).map((link, sortOrder) => ({
      ...link,
      sortOrder,
    }));
  },

  /** What a page calls itself; the stand-in reads no other host's pages, and goes by their addresses. */
  'POST /app-api/extract-link-title': (call) => {
    const url = URL.parse(call.bodyText('url') ?? '');
    if (!url) return plainJson({ status: 'badRequest' });
    if (url.hostname.endsWith('.invalid')) return plainJson({ status: 'notFound' });
    const host = url.hostname.replace(/^www\.|\.\w+$/g, '');
    const words = (url.pathname.split('/').findLast(Boolean) ?? host).replaceAll(/[-_.]+/g, ' ');
    return plainJson({ status: 'success', title: words.charAt(0).toUpperCase() + words.slice(1) });
  },
};

function setLinks(website: Website, links: readonly WebsiteLink[]) {
  website.links = [...links].sort((a, b) => a.sortOrder - b.sortOrder);
}

function getLink(call: Call) {
  const website = getOwnWebsite(call);
  const link = website.links.find(({ id }) => id === Number(call.param('link')));
  if (!link) throw new Refusal('notFound', 'Link not found');
  return { website, link };
}

function readLink(call: Call) {
  const [title, url] = [call.bodyText('title')?.trim(), call.bodyText('url')?.trim()];
  if (!title || !url || !/^https?:\/\//i.test(url)) {
    throw new Refusal('badRequest', 'A link needs a title and an address.');
  }
  return {
    title,
    url,
    description: call.bodyText('description'),
    emoji: call.bodyText('emoji'),
    sortOrder: Number(call.body.sortOrder) || 0,
    enabled: call.body.enabled !== false,
  };
}
