/*
 * Answers the staff addresses when they are opened in a frame, and redirects /start to its target.
 * Each staff page is a menu built from PAGES, and the profile pages add a list read from the
 * members.
 */
import { isGone, members } from '../profile/members';
import { requireStaff } from '../profile/profileRights';
import { PlainAnswer, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { escapeHtml } from './escapeHtml';
import { showSitePage } from './showSitePage';

const MOST_PROFILES = 40;
const PENDING_LEVELS = [10, 20];

const PAGES = [
  ['Dashboard', '/admin/dashboard'],
  ['Profiles', '/admin/profiles'],
  ['Organizations', '/admin/profiles?profileType=organization'],
  ['Portfolio Review', '/admin/portfolio-review'],
  ['Support Requests', '/admin/support-requests?requestStatus=review_required'],
] as const;

/** The web app's own pages that the app opens in a frame. Outside one, these addresses are the app's. */
export const staffPages: Routes = {
  /** Would log the member in; here the frame brings the login along. */
  'FRAME /start': (call) => {
    const target = call.text('target') ?? '/';
    // Browsers read "//host" and "/\host" as another site, so a second slash or backslash is
    // refused, as is a target without a leading slash. "/jobs" passes.
    if (!/^\/(?![/\\])/.test(target)) throw new Refusal('badRequest', 'This is no page of ours.');
    return new PlainAnswer('', 'text/plain', { Location: target }, 302);
  },
  'FRAME /admin': showStaffPage,
  'FRAME /admin/*': showStaffPage,
};

function showStaffPage(call: Call) {
  // Runs before any profile is read. Its result is unused, so it can only stop the request by
  // throwing.
  requireStaff(call);
  const { path } = call.request;
  // "/admin/portfolio-review" gives "portfolio review", and bare "/admin" gives "dashboard".
  // showSitePage capitalizes the first letter.
  const name = path.split('/').slice(2).join(' ').replaceAll('-', ' ') || 'dashboard';
  const isAboutProfiles = /^\/admin\/(profiles|portfolio-review)$/.test(path);
  const pages = PAGES.map(([label, address]) => `<a href="${escapeHtml(address)}">${label}</a>`);
  return showSitePage(name, `<nav>${pages.join('')}</nav>${isAboutProfiles ? showProfiles(call) : ''}`);
}

function showProfiles(call: Call): string {
  // The caller lets only two paths through, so the ending is enough to tell them apart.
  const isReview = call.request.path.endsWith('review');
  const type = call.text('profileType');
  // The limit is applied last, so it counts only matching members. A review keeps levels 10 and
  // 20, and without a profileType every type stays.
  const rows = call.db
    .get(members)
    .all.filter((member) => !isGone(member))
    .map(({ profile }) => profile)
    .filter(({ securityLevel }) => !isReview || PENDING_LEVELS.includes(securityLevel))
    .filter(({ profileType }) => !type || profileType === type)
    .slice(0, MOST_PROFILES)
    .map(
      ({ slug, fullName, cityName }) =>
        `<a href="/${slug}">${escapeHtml(fullName)}<small>${escapeHtml(cityName ?? '')}</small></a>`,
    );
  // No rows join to an empty string, which is falsy, so the sentence replaces the list.
  return `<section>${rows.join('') || '<p>Nobody waits for us.</p>'}</section>`;
}
