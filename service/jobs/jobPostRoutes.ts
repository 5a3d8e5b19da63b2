import { ApprovedLevel } from '@/core/vocabulary/enums';
import { getJobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';

import { members } from '../profile/members';
import { showFullProfile } from '../profile/showProfile';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { getSpeaker } from '../session/speaker';
import { sendFile } from '../uploads/sendFile';
import { attachUploads } from './attachUploads';
import { changePost, closePost } from './changePost';
import { jobContracts } from './jobContracts';
import { jobPosts } from './jobPosts';
import { getJobPost, getOwnJobPost, mayReadContract } from './jobRights';
import { showJobPost, showJobPostChanges } from './showJobs';

const DAY = 86_400_000;

/** One job, from the first draft to the day that it is filled. */
export const jobPostRoutes: Routes = {
  'GET /v2/job-posts/:slug': (call) => {
    const post = getJobPost(call);
    const poster = call.db.get(members).byId(post.posterId);
    return [
      record('jobPost', showJobPost(call, post)),
      record('profile', poster && showFullProfile(call, poster)),
    ];
  },
  'GET /v2/job-posts/:slug/change-log': (call) =>
    records('jobPostChangeLog', showJobPostChanges(call, getJobPost(call))),

  /** The files of a job, and those that came with its applications. */
  'GET /v2/job-posts/:slug/attachments/:file': (call) => {
    const post = getJobPost(call);
    const contracts = call.db.get(jobContracts).of(post);
    const readable = contracts.filter((contract) => mayReadContract(call, { contract, post }));
    return sendFile(
      call,
      [post, ...readable].flatMap(({ attachments }) => attachments),
    );
  },

  'POST /v2/job-posts': (call) => {
    const { profile: poster, person } = getSpeaker(call, 'posterProfileSlug');
    const seed = {
      poster: poster.profile.slug,
      specialty: call.bodyText('specialtyName') ?? 'Model',
      type: null,
      count: null,
      timeline: null,
      openedAgo: 0,
      status: 'draft',
      pay: null,
      description: null,
    } as const;
    const draft = call.db.get(jobPosts).addDraft(seed, Date.now(), poster.id, person.id);
    return record(
      'jobPost',
      showJobPost(call, Object.assign(draft, { rateType: 'negotiable', targetLocation: null })),
    );
  },
  'POST /v2/job-posts/:slug/full-update': updatePost,
  'POST /v2/job-posts/:slug/content-categories': (call) => {
    changePost(call, getOwnJobPost(call), { contentCategorySlugs: call.bodyTexts('contentCategorySlugs') });
  },
  'POST /v2/job-posts/:slug/open': (call) => {
    const post = getOwnJobPost(call);
    if (post.status !== 'draft') throw new Refusal('userError', 'This job is posted already.');
    const openDate = Math.max(Date.now(), Number(call.body.openDate) || 0);
    const dateApplicationsClose = openDate + (post.timeline === 'urgent' ? 7 : 30) * DAY;
    const closeDate = dateApplicationsClose + 60 * DAY;
    Object.assign(post, { openDate, dateApplicationsClose, closeDate, dateCirculatedToViewer: openDate });
    // Our team looks at what new members post before others do.
    const poster = call.db.get(members).byId(post.posterId);
    const isKnown = !poster || poster.profile.securityLevel >= ApprovedLevel;
    Object.assign(post, { moderationStatus: isKnown ? post.moderationStatus : 'under_review' });
    changePost(call, post, { status: 'open' });
  },
  'POST /v2/job-posts/:slug/close-applications': (call) => {
    const post = getOwnJobPost(call);
    if (post.status !== 'open') throw new Refusal('userError', 'This job isn’t open.');
    changePost(call, post, { status: 'applicationsClosed' }, 'applications_closed');
  },
  'POST /v2/job-posts/:slug/reopen-applications': (call) => {
    const post = getOwnJobPost(call);
    if (post.status !== 'applicationsClosed') throw new Refusal('userError', 'This job can’t be reopened.');
    changePost(call, post, { status: 'open' }, 'applications_reopened');
  },
  'POST /v2/job-posts/:slug/close-post': (call) => {
    const post = getOwnJobPost(call);
    if (!['open', 'applicationsClosed'].includes(post.status)) {
      throw new Refusal('userError', 'This job is closed already.');
    }
    closePost(call, post);
  },
  'POST /v2/job-posts/:slug/delete': (call) => {
    const post = getOwnJobPost(call);
    if (post.status !== 'draft') throw new Refusal('userError', 'Only drafts can be deleted.');
    call.db.get(jobPosts).remove(post);
  },

  'POST /v2/job-posts/:slug/save': (call) => {
    getJobPost(call).savedBy.add(getSpeaker(call, 'forProfileSlug').profile.id);
  },
  'POST /v2/job-posts/:slug/unsave': (call) => {
    getJobPost(call).savedBy.delete(getSpeaker(call, 'forProfileSlug').profile.id);
  },
  'POST /v2/job-posts/:slug/update-client-status': (call) => {
    const clientStatus = call.sentChoice('clientStatus', ['active', 'archived'] as const);
    if (!clientStatus) throw new Refusal('badRequest', 'Which status?');
    Object.assign(getOwnJobPost(call), { clientStatus });
  },
  'POST /v2/job-posts/:slug/notify-connections': (call) => {
    getOwnJobPost(call);
  },
};

function updatePost(call: Call) {
  const post = getOwnJobPost(call);
  const removed: readonly unknown[] = Array.isArray(call.body.attachmentsToRemove)
    ? call.body.attachmentsToRemove
    : [];
  const { changeLogNote: _note, ...values } = getJobPostUpdateValues(post, call.body);
  const update = {
    ...values,
    contentCategorySlugs: call.bodyTexts('contentCategorySlugs'),
    attachments: [
      ...post.attachments.filter(({ id }) => !removed.includes(id)),
      ...attachUploads(call, call.body.attachmentUploads, 'jobPost'),
    ],
  };
  changePost(call, post, update, 'client_changed_post');
}
