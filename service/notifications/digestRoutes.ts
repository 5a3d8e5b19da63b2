import {
  JOB_POST_DIGEST_INTERVALS,
  type ProfileJobPostDigest,
} from '@/features/notifications/settings/jobPostDigest';

import type { Db } from '../db';
import { getOwnMember } from '../profile/profileRights';
import { record, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';

const digests = (_db: Db) => new Map<number, ProfileJobPostDigest>();

const FIRST_DIGEST: ProfileJobPostDigest = {
  digestSendIntervalHours: 24,
  emailEnabled: true,
  pushEnabled: false,
};

/** How often, and by which way, members hear of new jobs. */
export const digestRoutes: Routes = {
  'GET /v2/profiles/:slug/job-post-digest': (call) => record('profileJobPostDigest', getDigest(call)),
  'POST /v2/profiles/:slug/job-post-digest/set-interval': (call) => {
    const interval = JOB_POST_DIGEST_INTERVALS.find(({ value }) => value === call.body.interval);
    if (!interval) throw new Refusal('badRequest', 'There is no such interval.');
    change(call, { digestSendIntervalHours: interval.hours });
  },
  'POST /v2/profiles/:slug/job-post-digest/email': (call) =>
    change(call, { emailEnabled: call.body.enabled === true }),
  'POST /v2/profiles/:slug/job-post-digest/push': (call) =>
    change(call, { pushEnabled: call.body.enabled === true }),
};

const getDigest = (call: Call) => call.db.get(digests).get(getOwnMember(call).id) ?? FIRST_DIGEST;

function change(call: Call, changes: Partial<ProfileJobPostDigest>) {
  call.db.get(digests).set(getOwnMember(call).id, { ...getDigest(call), ...changes });
}
