import { getJobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';

import type { Call } from '../server/call';
import { isStaff } from '../session/speaker';
import { compare, nextDate } from './changes';
import { isHired, jobContracts } from './jobContracts';
import { type JobNews, tellAboutPost } from './jobNews';
import type { StoredJobPost } from './jobPosts';
import { isClient } from './jobRights';

/** Who does the job has to know what becomes of it, but not who else may apply. */
const CONCERNS_HIRED: readonly JobNews[] = ['client_changed_post', 'post_canceled'];

/** Writes down what changes, and tells those who applied. */
export function changePost(call: Call, post: StoredJobPost, update: Partial<StoredJobPost>, news?: JobNews) {
  const isPublic = post.status !== 'draft' || update.status === 'open';
  const updatedValues = compare(describe(post), describe({ ...post, ...update }));
  Object.assign(post, update);
  if (!isPublic || Object.keys(updatedValues).length === 0) return;

  // Who accepts the last place closes a post without writing in its history.
  const isByClient = isClient(call, post) || isStaff(call.viewer);
  post.changes.push({
    dateCreated: nextDate(post.changes),
    editorId: isByClient ? call.requireMember().id : post.createdById,
    note: isClient(call, post) ? call.bodyText('changeLogNote') : null, // what our team writes is not for everybody
    updatedValues,
  });
  if (!news) return;
  for (const contract of call.db.get(jobContracts).of(post)) {
    const { applicantProfileId, dateFinalized, dateFirstProposed } = contract;
    const isConcerned = !dateFinalized || (isHired(contract) && CONCERNS_HIRED.includes(news));
    if (dateFirstProposed && isConcerned) tellAboutPost(call, post, applicantProfileId, news);
  }
}

/** Ends a post for good, and with it what is still being negotiated. */
export function closePost(call: Call, post: StoredJobPost, { isRejected = false } = {}) {
  const contracts = call.db.get(jobContracts).of(post);
  const isFilled = !isRejected && contracts.some(({ status }) => status === 'accepted_by_both');
  const now = Date.now();
  const end = (date: number | null) => Math.min(now, date ?? now);
  Object.assign(post, {
    dateApplicationsClose: end(post.dateApplicationsClose),
    closeDate: end(post.closeDate),
  });
  changePost(
    call,
    post,
    { status: isFilled ? 'filled' : 'canceled' },
    isFilled ? 'post_filled' : 'post_canceled',
  );
  // Histories of applications tell what happened until they ended: this belongs to it.
  const dateFinalized = Math.max(now, post.changes.at(-1)?.dateCreated ?? 0);
  for (const contract of contracts)
    Object.assign(contract, { dateFinalized: contract.dateFinalized ?? dateFinalized });
}

/** What change logs tell of a post, under their names for it. */
function describe(post: StoredJobPost) {
  const { changeLogNote: _note, targetLocation, ...values } = getJobPostUpdateValues(post, {});
  return {
    ...values,
    status: post.status,
    targetLocationName: targetLocation?.displayName ?? null,
    contentCategorySlugs: post.contentCategorySlugs,
    attachmentFilenames: post.attachments.map(({ filename }) => filename),
  };
}
