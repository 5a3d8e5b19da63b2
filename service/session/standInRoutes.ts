import { members } from '../profile/members';
import { PlainAnswer, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { createSitePage } from '../site/createSitePage';
import { escapeHtml } from '../site/escapeHtml';
import { mails } from './mails';

/** Doors that only a stand-in has. */
export const standInRoutes: Routes = {
  'GET /stand-in/log-in': switchMember,
  'POST /stand-in/log-in': switchMember,
  'GET /stand-in/mails': showMails,
};

/** Opened in a browser, this makes it another member's, or a visitor's, and leads back to the app. */
function switchMember(call: Call) {
  const slug = call.text('member') ?? 'none';
  const member = slug === 'none' ? null : call.db.get(members).bySlug(slug);
  if (slug !== 'none' && !member) throw new Refusal('notFound', `Nobody is called "${slug}".`);
  call.login.switchTo(member);

  const back = call.text('back');
  const isPage = !!back && /^https?:\/\//.test(back);
  return isPage ? new PlainAnswer('', 'text/plain', { Location: back }, 302) : undefined;
}

/** The mail that went out, with its links: nothing leaves this machine. */
function showMails({ db }: Call) {
  const letters = db.get(mails).map(({ to, subject, body, link }) => {
    const [address, title, text, href] = [to, subject, body, link].map(escapeHtml);
    return `<h2>${title}</h2><p><small>To ${address}</small></p><p>${text}</p><p><a href="${href}">Open the link</a></p>`;
  });
  return createSitePage({ title: 'Mail', body: letters.join('') || '<p>No mail yet.</p>' });
}
