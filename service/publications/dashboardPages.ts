import { calls } from '../calls/calls';
import { isGone, type Member } from '../profile/members';
import { getOwnMember } from '../profile/profileRights';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { escapeHtml } from '../site/escapeHtml';
import { showSitePage } from '../site/showSitePage';
import { decideSubmission } from '../submissions/decideSubmission';
import { addActivity } from '../submissions/submissionNews';
import {
  getCallOf,
  getParty,
  getStandingWorks,
  type StoredSubmission,
  submissions,
} from '../submissions/submissions';
import { publications } from './publications';

const MOST_SUBMISSIONS = 40;
const HIDDEN = ['unfinished', 'deleted'];

/** A magazine's dashboard, a page of the web app: what it received, and what it asks for. */
export const dashboardPages: Routes = {
  'FRAME /:slug/admin/submissions': showDashboard,
  'FRAME /:slug/admin/submissions/*': showDashboard,
  'POST /:slug/admin/submissions/:id': (call) => {
    const submission = getSubmission(call, getOwnMember(call), Number(call.param('id')));
    const deed =
      call.sentChoice(
        'deed',
        DEEDS.map(([name]) => name),
      ) ?? 'answer';
    const text = call.bodyText('text')?.trim();
    if (deed !== 'answer' && !getDeeds(submission).some(([name]) => name === deed))
      refuseLateDeed(submission);
    if (deed === 'accepted' || deed === 'rejected' || deed === 'canceled') {
      decideSubmission(call.db, submission, deed, text);
      if (deed === 'canceled') call.db.get(publications).dropStory(submission.id);
    } else if (text || deed === 'changes') {
      addActivity(call.db, submission, { type: 'add_message', text: text || CHANGES_TEXT });
    }
  },
};

/** What an editor does with a submission, and how the button says it. */
const DEEDS = [
  ['answer', 'Answer'],
  ['changes', 'Ask for Changes'],
  ['accepted', 'Accept'],
  ['rejected', 'Decline'],
  ['canceled', 'Let Go'],
] as const;
const DEEDS_BY_STATUS: Readonly<Record<string, readonly string[]>> = {
  submitted: ['answer', 'changes', 'accepted', 'rejected'],
  accepted: ['answer', 'canceled'], // its submitter may ask for it
};
const getDeeds = ({ status }: StoredSubmission) =>
  DEEDS.filter(([name]) => (DEEDS_BY_STATUS[status] ?? ['answer']).includes(name));
const CHANGES_TEXT = 'We like it. Could you look through the photos again? You can still change them.';

/** The page may be older than what a colleague decided, or than the submitter's change of mind. */
function refuseLateDeed({ status }: StoredSubmission): never {
  throw new Refusal(
    'userError',
    status === 'canceled' ? 'This was canceled meanwhile.' : `A colleague was first: this is ${status}.`,
  );
}

function showDashboard(call: Call) {
  try {
    const magazine = getOwnMember(call);
    const submissionId = call.number('submissionId', 0);
    return submissionId ? showSubmission(call, magazine, submissionId) : showOverview(call, magazine);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return showSitePage('Dashboard', `<p>${escapeHtml(error.message)}</p>`); // a page has readers too
  }
}

/** What a list of submissions can be narrowed to. */
const STAGES = [
  ['', 'All'],
  ['submitted', 'Waiting'],
  ['accepted', 'Accepted'],
  ['published', 'Published'],
] as const;

/** The list as it is narrowed. The pages of its submissions lead on in it, and back to it. */
function readList(call: Call, { id: magazineId, profile }: Member) {
  const categoryId = call.number('categoryId', 0);
  const own = call.db.get(calls).of(magazineId);
  const chosen = own.find(({ id }) => id === categoryId);
  const [stage] = STAGES.find(([status]) => status === call.text('status')) ?? STAGES[0];
  return {
    chosen,
    stage,
    getAddress: ({ status = stage, submissionId }: { status?: string; submissionId?: number } = {}) => {
      const choice = Object.entries({ categoryId: chosen?.id, status, submissionId });
      const query = choice.flatMap(([name, value]) => (value ? [`${name}=${value}`] : []));
      return `/${profile.slug}/admin/submissions${query.length > 0 ? '?' : ''}${query.join('&')}`;
    },
    isListed: ({ callId, status }: StoredSubmission) =>
      (!chosen || callId === chosen.id) && (!stage || status === stage),
  };
}

function showOverview(call: Call, magazine: Member) {
  const { id, profile } = magazine;
  const address = `/${profile.slug}/admin/submissions`;
  const { chosen, stage, getAddress, isListed } = readList(call, magazine);
  const own = call.db.get(calls).of(id);
  const callRows = own.map(({ id: callId, title, publishedDate }) =>
    showRow(`${address}/calls-for-work/${callId}`, title, publishedDate === null ? 'Draft' : 'Edit'),
  );
  const issues = call.db.get(publications).all.filter(({ ownerId }) => ownerId === id);
  const issueRows = issues.map(({ slug, title, status }) =>
    showRow(`/publication-detail?orgSlug=${profile.slug}&pubSlug=${slug}`, title, status),
  );
  const issueCall = chosen ?? own[0];
  const newIssue = `<a href="/add-publication?orgSlug=${profile.slug}&catSlug=${issueCall?.slug}">New issue</a>`;
  const received = getReceived(call, id).filter(isListed);
  const stages = STAGES.map(([value, label]) => {
    const mark = value === stage ? ' aria-current="true"' : '';
    return `<a href="${escapeHtml(getAddress({ status: value }))}"${mark}>${label}</a>`;
  });
  const submissionRows = received
    .slice(0, MOST_SUBMISSIONS)
    .map((one) =>
      showRow(
        getAddress({ submissionId: one.id }),
        one.title ?? getParty(call.db, one.submitterId).profile.fullName,
        `${getCallOf(call.db, one).title}, ${one.status}`,
      ),
    );
  return showSitePage(
    'Dashboard',
    `<nav><a href="${address}/calls-for-work">New call for work</a>${issueCall ? newIssue : ''}</nav>
<section>${callRows.join('')}${issueRows.join('')}</section>
<h1 style="margin-top: 32px">${chosen ? `Submissions to ${escapeHtml(chosen.title)}` : 'Submissions'}</h1>
<nav>${chosen ? `<a href="${address}">All calls</a>` : ''}${stages.join('')}</nav>
<section>${submissionRows.join('') || '<p>Nothing yet.</p>'}</section>`,
  );
}

function showSubmission(call: Call, magazine: Member, submissionId: number) {
  const submission = getSubmission(call, magazine, submissionId);
  const { fullName, slug } = getParty(call.db, submission.submitterId).profile;
  const pictures = getStandingWorks(submission).map(
    ({ uuid }) =>
      `<img src="/public/${uuid}_400x600.jpg" alt="" style="display: block; width: 100%; margin-bottom: 8px">`,
  );
  const address = `/${magazine.profile.slug}/admin/submissions`;
  const { getAddress, isListed } = readList(call, magazine);
  const received = getReceived(call, magazine.id);
  const next = received.slice(received.indexOf(submission) + 1).find(isListed);
  const links = [
    [getAddress(), 'All submissions'],
    ...(next ? [[getAddress({ submissionId: next.id }), 'Next']] : []),
    [`/${slug}`, fullName],
  ].map(([href, label]) => `<a href="${escapeHtml(href!)}">${escapeHtml(label!)}</a>`);
  const buttons = getDeeds(submission).map(
    ([deed, label]) => `<button name="deed" value="${deed}">${label}</button>`,
  );
  const talk = submission.activity.map(({ profileId, text }) => {
    const writer = getParty(call.db, profileId).profile.fullName;
    return `<p><small>${escapeHtml(writer)}</small><br>${escapeHtml(text)}</p>`;
  });
  return showSitePage(
    submission.title ?? 'Submission',
    `<nav>${links.join('')}</nav>
<p>${escapeHtml(getCallOf(call.db, submission).title)}, ${submission.status}</p>
${talk.join('')}
<form action="${address}/${submission.id}"><input type="hidden" name="formToken" value="${call.login.createFormToken()}"><textarea name="text" rows="3" aria-label="Message" placeholder="Write to ${escapeHtml(fullName)}"></textarea>${buttons.join('')}<p role="alert"></p></form><div style="columns: 2; column-gap: 8px">${pictures.join('')}</div>`,
  );
}

function getSubmission(call: Call, { id }: Member, submissionId: number): StoredSubmission {
  const submission = getReceived(call, id).find((one) => one.id === submissionId);
  if (!submission) throw new Refusal('notFound', 'Submission not found');
  return submission;
}

const getReceived = ({ db }: Call, magazineId: number): StoredSubmission[] =>
  db
    .get(submissions)
    .all.filter((one) => getCallOf(db, one).ownerId === magazineId && !HIDDEN.includes(one.status))
    .filter((one) => one.status !== 'submitted' || !isGone(getParty(db, one.submitterId)))
    .sort((a, b) => (b.dateSubmitted ?? 0) - (a.dateSubmitted ?? 0));

const showRow = (address: string, title: string, note: string) =>
  `<a href="${escapeHtml(address)}">${escapeHtml(title)}<small>${escapeHtml(note)}</small></a>`;
