import type { JobContractStatus } from '@/core/vocabulary/enums';
import type { JobPostModerationStatus } from '@/domain/jobs/jobPost';

import { requireStaff } from '../profile/profileRights';
import { record } from '../server/answers';
import type { Handler, Routes } from '../server/router';
import { closePost } from './changePost';
import { compare, nextDate } from './changes';
import { takeStep } from './jobContracts';
import { type JobNews, tellApplicantFromTeam, tellClientFromTeam, tellOtherSide } from './jobNews';
import { getContract, getJobPost } from './jobRights';
import { showJobPost } from './showJobs';

/** What our team decides about jobs and applications. */
export const staffJobRoutes: Routes = {
  'GET /v2/admin/job-posts/:slug': (call) => {
    requireStaff(call);
    const post = getJobPost(call);
    return record('jobPost', { ...showJobPost(call, post), adminNote: post.adminNote });
  },
  'POST /v2/admin/job-posts/:slug/admin-note': (call) => {
    requireStaff(call);
    Object.assign(getJobPost(call), { adminNote: call.bodyText('adminNote') });
  },
  'POST /v2/admin/job-posts/:slug/approve': moderatePost('approved'),
  'POST /v2/admin/job-posts/:slug/reject': moderatePost('rejected'),
  'POST /v2/admin/job-posts/:slug/mark-under-review': moderatePost('under_review'),
  'POST /v2/admin/job-posts/:slug/mark-restricted': moderatePost('restricted'),
  'POST /v2/admin/job-contracts/:id/approve': moderateContract('approved'),
  'POST /v2/admin/job-contracts/:id/reject': moderateContract('rejected'),
  'POST /v2/admin/job-contracts/:id/mark-under-review': moderateContract('under_review'),
};

function moderatePost(moderationStatus: JobPostModerationStatus): Handler {
  return (call) => {
    requireStaff(call);
    const post = getJobPost(call);
    const updatedValues = compare({ ...post }, { moderationStatus });
    Object.assign(post, { moderationStatus });
    const dateCreated = nextDate(post.changes);
    post.changes.push({
      dateCreated,
      editorId: call.member.id,
      note: call.bodyText('changeLogNote'),
      updatedValues,
    });
    if (call.body.sendNotifications === true) {
      tellClientFromTeam(call, post, `job_post_${moderationStatus}`);
    }
    // A job that we reject is over.
    if (moderationStatus === 'rejected') closePost(call, post, { isRejected: true });
  };
}

/** What an applicant did while our team held the application: its client hears of it afterwards. */
const MISSED_NEWS: Partial<Record<JobContractStatus, JobNews>> = {
  proposed_by_applicant: 'new_applicant',
  accepted_by_both: 'accepted_by_applicant',
};

function moderateContract(moderationStatus: 'approved' | 'rejected' | 'under_review'): Handler {
  return (call) => {
    requireStaff(call);
    const { contract, post } = getContract(call);
    if (contract.moderationStatus === moderationStatus) return; // a colleague was first
    const hold = contract.changes.findLast(
      ({ updatedValues }) => updatedValues.moderationStatus?.oldValue === 'approved',
    );
    takeStep(contract, {
      isApplicant: false,
      isByTeam: true,
      editorId: call.member.id,
      note: call.bodyText('changeLogNote'),
      changes: { moderationStatus },
    });
    if (moderationStatus === 'rejected')
      tellApplicantFromTeam(call, { contract, post }, 'job_contract_rejected');
    const isMissed = (contract.dateApplicantLastActivity ?? 0) >= (hold?.dateCreated ?? 0);
    const missed = isMissed && MISSED_NEWS[contract.status];
    if (moderationStatus === 'approved' && missed) tellOtherSide(call, { contract, post }, true, missed);
  };
}
