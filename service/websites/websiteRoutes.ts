import type { WebsiteSettingsRecord } from '@/features/websites/websiteSettings';

import { changeDetail } from '../profile/changeMember';
import { getOwnMember } from '../profile/profileRights';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { showWork } from '../work/showWork';
import { isInPortfolio, works } from '../work/works';
import { readLook } from './readLook';
import { getOwnWebsite, openOwnWebsite } from './websiteRights';
import { type Website, websites } from './websites';
import { getWebsiteWorks } from './websiteWorks';

/** A profile's website and its page of links: on or off, their look, the works that the member picked for them. */
export const websiteRoutes: Routes = {
  'GET /v2/websites/by-slug/:slug': (call) => {
    const website = call.db.get(websites).of(getOwnMember(call));
    return [
      record('websiteSettings', website && showSettings(website)),
      records('websiteLink', website?.links ?? []),
    ];
  },
  'POST /v2/websites/by-slug/:slug/set-enabled': (call) => {
    changeDetail(openOwnWebsite(call).member, { websiteEnabled: call.body.enabled === true });
  },
  'POST /v2/websites/by-slug/:slug/set-bio-links-enabled': (call) => {
    changeDetail(openOwnWebsite(call).member, { bioLinksEnabled: call.body.enabled === true });
  },
  'POST /v2/websites/by-slug/:slug/template-settings': (call) => {
    const website = openOwnWebsite(call);
    website.look = readLook(call.body, website.look);
  },

  'GET /v2/websites/by-slug/:slug/works': (call) => {
    const member = getOwnMember(call);
    const shown = getWebsiteWorks(call, member, call.text('sortOpt'));
    return records(
      'work',
      shown.map((work) => showWork(call, work)),
    );
  },
  'POST /v2/websites/:website/works': (call) => {
    const website = getOwnWebsite(call);
    const work = call.db.get(works).byId(Number(call.body.workId));
    if (!work || !isInPortfolio(work, website.member.id)) {
      throw new Refusal('badRequest', 'This work isn’t in the portfolio.');
    }
    website.workIds = [...website.workIds.filter((id) => id !== work.id), work.id];
  },
  'DELETE /v2/websites/:website/works/:work': (call) => {
    const website = getOwnWebsite(call);
    website.workIds = website.workIds.filter((id) => id !== Number(call.param('work')));
  },
  'POST /v2/websites/:website/reorder-works': (call) => {
    const website = getOwnWebsite(call);
    website.workIds = inOrder(call, website.workIds, (id) => id);
  },
};

/** The list in the order of the ids that were sent; what they don't name comes last. */
export function inOrder<T>(call: Call, list: readonly T[], idOf: (item: T) => number): T[] {
  const ids = Array.isArray(call.body.ids) ? call.body.ids.map(Number) : [];
  const placeOf = (item: T) => {
    const place = ids.indexOf(idOf(item));
    return place < 0 ? ids.length : place;
  };
  return [...list].sort((a, b) => placeOf(a) - placeOf(b));
}

function showSettings({ id, look, member }: Website): WebsiteSettingsRecord {
  const { websiteEnabled = false, bioLinksEnabled = false } = member.detail;
  return { id, enabled: websiteEnabled, bioLinksEnabled, ...look };
}
