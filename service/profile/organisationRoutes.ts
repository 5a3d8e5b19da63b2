import type { Db } from '../db';
import { record } from '../server/answers';
import type { Routes } from '../server/router';
import { getMember, getOwnMember } from './profileRights';

/** What organisations told us about their business, by their id. */
const answers = (_db: Db) => new Map<number, unknown>();

/** What only organisations have: answers about the business, and a website with us. */
export const organisationRoutes: Routes = {
  'GET /v2/organizations/:slug/org-info': (call) =>
    record('orgInfo', call.db.get(answers).get(getOwnMember(call).id)),
  'POST /v2/organizations/:slug/update-info': (call) => {
    call.db.get(answers).set(getOwnMember(call).id, call.body.orgInfo);
  },
  'GET /v2/websites/by-slug/:slug': (call) => {
    const { id, detail } = getMember(call);
    if (!detail.websiteEnabled && !detail.bioLinksEnabled) return record('websiteSettings', null);
    return record('websiteSettings', {
      id,
      enabled: detail.websiteEnabled ?? false,
      bioLinksEnabled: detail.bioLinksEnabled ?? false,
      template: id % 2 === 0 ? 'legacy' : 'minimalist',
      color1: '#fff',
      gridSize: 'standard',
      workSort: 'hot',
      workUploaderOnly: false,
      googleAnalyticsId: null,
      plausibleAnalyticsId: null,
      bookingLabel: null,
      logoUrl: null,
      showPelgraBranding: true,
      domainName: detail.websiteDomain ?? null,
      domainNameStatus: detail.websiteDomain ? 'active' : 'pending',
    });
  },
};
