import type { JobActivityNotificationSubType } from '@/domain/jobs/getJobNotificationVerbText';
import type { NotificationJobPost } from '@/domain/jobs/jobNotifications';

import { notify } from '../notifications/notify';
import { members } from '../profile/members';
import { showProfile } from '../profile/showProfile';
import type { Call } from '../server/call';
import type { StoredJobContract } from './jobContracts';
import type { StoredJobPost } from './jobPosts';

/** What open apps say at once; lists of news have their own words. */
const TEXTS = {
  new_applicant: 'applied to your job post',
  applicant_proposed_changes: 'updated their application',
  client_changed_post: 'updated their job post',
  client_offered_terms: 'sent you a job offer',
  withdrawn_by_applicant: 'withdrew their job application',
  withdrawn_by_client: 'withdrew their job offer',
  accepted_by_applicant: 'accepted your job offer',
  applications_closed: 'closed the applications for a job',
  applications_reopened: 'takes applications for a job again',
  post_canceled: 'closed their job post',
  post_filled: 'closed their job post',
  job_post_under_review: 'is reviewing your job post',
  job_post_approved: 'approved your job post',
  job_post_rejected: 'rejected your job post',
  job_post_restricted: 'restricted your job post',
  job_contract_rejected: 'rejected your application',
} as const satisfies Partial<Record<JobActivityNotificationSubType, string>>;

export type JobNews = keyof typeof TEXTS;

interface Application {
  readonly contract: StoredJobContract;
  readonly post: StoredJobPost;
}

/** Tells the other side of a contract what happened. */
export function tellOtherSide(
  call: Call,
  { contract, post }: Application,
  isByApplicant: boolean,
  news: JobNews,
) {
  const sides = [contract.applicantProfileId, post.posterId] as const;
  const [fromId, toId] = isByApplicant ? sides : [sides[1], sides[0]];
  tellAboutContract(call, { contract, post }, { fromId, toId, news });
}

/** Tells an applicant what our team decided. */
export function tellApplicantFromTeam(call: Call, { contract, post }: Application, news: JobNews) {
  const team = call.db.get(members).bySlug('pelgra');
  if (!team) return;
  tellAboutContract(call, { contract, post }, { fromId: team.id, toId: contract.applicantProfileId, news });
}

/** Tells a client what our team decided. */
export function tellClientFromTeam(call: Call, post: StoredJobPost, news: JobNews) {
  const team = call.db.get(members).bySlug('pelgra');
  if (team) tellAboutPost(call, post, post.posterId, news, team.id);
}

export function tellAboutPost(
  call: Call,
  post: StoredJobPost,
  toId: number,
  news: JobNews,
  fromId = post.posterId,
) {
  tell(call, { fromId, toId, news }, `/jobs/${post.slug}`, { ...describe(call, post) });
}

interface Message {
  readonly fromId: number;
  readonly toId: number;
  readonly news: JobNews;
}

function tellAboutContract(call: Call, { contract, post }: Application, message: Message) {
  const path = `/job-contract-detail?jobPostSlug=${post.slug}&contractId=${contract.id}`;
  tell(call, message, path, { id: contract.id, jobPost: describe(call, post) });
}

function tell(
  call: Call,
  { fromId, toId, news }: Message,
  path: string,
  contentData: Record<string, unknown>,
) {
  const known = call.db.get(members);
  const from = known.byId(fromId);
  if (!from) return;
  const about = {
    notificationSubType: news,
    contentType: 'jobPost' in contentData ? 'jobContract' : 'jobPost',
    contentId: contentData.id as number,
    contentData,
  };
  notify(call.db, known.byId(toId), { ...about, type: 'job_post_activity', from, text: TEXTS[news], path });
}

function describe(call: Call, post: StoredJobPost): NotificationJobPost & { readonly id: number } {
  const { id, slug, jobType, specialtyName, maxAcceptedContracts, preferGender, targetLocation } = post;
  const poster = call.db.get(members).byId(post.posterId)!;
  return {
    id,
    slug,
    jobType,
    specialtyName,
    maxAcceptedContracts,
    preferGender,
    targetLocation,
    posterProfile: showProfile(call, poster),
  };
}
