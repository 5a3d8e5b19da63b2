import { calls, type StoredCall } from '../calls/calls';
import { isListed } from '../calls/showCall';
import { members } from '../profile/members';
import { PlainAnswer } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { escapeHtml } from '../site/escapeHtml';
import { forStaff } from './staffRoute';

const MOST_CALLS = 6;

const STYLE = `
  body { max-width: 600px; margin: 0 auto; padding: 28px 20px; font: 16px/1.5 system-ui; color: #111; background: #fff }
  h1 { margin: 0 0 4px; font-size: 24px; line-height: 1.2 } p { margin: 0 0 20px; color: #4c5366 }
  li { padding: 14px 0; border-top: 1px solid #e2e5eb } ul { margin: 0; padding: 0; list-style: none }
  b { display: block } small { color: #697286 }`;

/** The mail about new opportunities, as the staff's pages of the web app show it. */
export const newsletterPages: Routes = {
  'FRAME /admin/newsletter-preview/:slug': forStaff((call, { profile }) => {
    const hasNames = call.request.query.get('usePlaceholderParams') !== 'true';
    const name = hasNames ? escapeHtml(profile.fullName) : '{{fullName}}';
    const open = call.db.get(calls).all.filter(isListed).slice(0, MOST_CALLS);
    const page = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Newsletter</title><style>${STYLE}</style>
<h1>New opportunities for you, ${name}</h1><p>Magazines that look for work like yours this week.</p>
<ul>${open.map((one) => showOpenCall(call, one)).join('')}</ul>`;
    return new PlainAnswer(page, 'text/html; charset=utf-8');
  }),
};

function showOpenCall({ db }: Call, { title, ownerId }: StoredCall): string {
  const owner = db.get(members).byId(ownerId)?.profile.fullName ?? '';
  return `<li><b>${escapeHtml(title)}</b><small>${escapeHtml(owner)}</small></li>`;
}
