import { removeDiacritics } from '@/core/texts/removeDiacritics';

import { changeDetail } from '../profile/changeMember';
import { random } from '../random';
import { records, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { isStaff } from '../session/speaker';
import { openOwnWebsite } from './websiteRights';

const ENDINGS = ['com', 'photo', 'gallery', 'online', 'fashion', 'style', 'art', 'studio', 'net'];
const DOMAIN = /^[a-z\d-]+(\.[a-z\d-]+)+$/;

/** Domains of the members' own, which our staff registers and connects. */
export const domainRoutes: Routes = {
  'POST /v2/custom-domains/search': (call) => {
    const words = removeDiacritics(call.bodyText('search') ?? '')
      .toLowerCase()
      .replaceAll(/[^a-z\d.\s-]/g, '')
      .replace(/\.\w*$/, '')
      .split(/[\s.]+/)
      .filter(Boolean);
    const names = [...new Set([words.join(''), words.join('-')])].filter(Boolean);
    const found = names.flatMap((name) => ENDINGS.map((ending) => `${name}.${ending}`));
    return records(
      'domainSearchResult',
      found.map((domain) => ({
        domain,
        status: random('domain', domain).chance(0.7) ? 'available' : 'taken',
      })),
    );
  },
  'POST /v2/websites/by-slug/:slug/set-domain-name': (call) => {
    const website = openOwnWebsite(call);
    const domainName = call.bodyText('domainName')?.trim().toLowerCase() || null;
    if (domainName && !DOMAIN.test(domainName)) throw new Refusal('badRequest', 'This is no domain.');
    // Members wait for our staff; what the staff enters is connected.
    const isActive = !!domainName && isStaff(call.viewer);
    website.look = { ...website.look, domainName, domainNameStatus: isActive ? 'active' : 'pending' };
    changeDetail(website.member, { websiteDomain: isActive ? domainName : null });
  },
};
