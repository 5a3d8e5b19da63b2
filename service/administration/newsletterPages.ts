import { calls, type StoredCall } from '../calls/calls';
import { isListed } from '../calls/showCall';
import { members } from '../profile/members';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { createSitePage } from '../site/createSitePage';
import { escapeHtml } from '../site/escapeHtml';
import { forStaff } from './staffRoute';

const MOST_CALLS = 6;

/** The mail about new opportunities, as the staff's pages of the web app show it. */
export const newsletterPages: Routes = {
  'FRAME /admin/newsletter-preview/:slug': forStaff((call, { profile }) => {
    const hasNames = call.request.query.get('usePlaceholderParams') !== 'true';
    const name = hasNames ? profile.fullName : '{{fullName}}';
    const open = call.db.get(calls).all.filter(isListed(call.db)).slice(0, MOST_CALLS);
    return createSitePage({
      title: `New opportunities for you, ${name}`,
      body: `<p>Magazines that look for work like yours this week.</p>
<section>${open.map((one) => showOpenCall(call, one)).join('')}</section>`,
    });
  }),
};

function showOpenCall({ db }: Call, { title, ownerId }: StoredCall): string {
  const owner = db.get(members).byId(ownerId)?.profile.fullName ?? '';
  return `<div class="row"><b>${escapeHtml(title)}</b><small>${escapeHtml(owner)}</small></div>`;
}
