import type { JobPost } from '@/features/jobs/jobPost';

import { members } from '../profile/members';
import { getMember, getOwnMember } from '../profile/profileRights';
import { reps } from '../profile/reps';
import { showProfile } from '../profile/showProfile';
import { record } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { jobPosts, type StoredJobPost } from './jobPosts';

/** What profiles and badges ask about jobs. */
export const jobRoutes: Routes = {
  'GET /v2/profiles/:slug/count-unseen-posted-job-posts': countNews,
  'GET /v2/profiles/:slug/count-unseen-applied-contracts': countNews,
  'GET /v2/profiles/:slug/posted-job-posts': (call) => {
    const { id } = getMember(call);
    const managed = call.flag('includeManagedRepPosts') ? call.db.get(reps).by(id) : [];
    const posterIds = new Set([id, ...managed.map(({ organisationId }) => organisationId)]);
    const [statuses, clientStatus] = [call.list('statuses'), call.text('clientStatus')];
    const posted = call.db
      .get(jobPosts)
      .filter(
        (post) =>
          posterIds.has(post.posterId) &&
          (statuses.length === 0 || statuses.includes(post.status)) &&
          (!clientStatus || post.clientStatus === clientStatus),
      );
    return showPage(call, 'jobPost', posted, (post) => showJobPost(call, post));
  },
};

/** Nobody can apply yet, so nothing happens to anybody's posts and applications. */
function countNews(call: Call) {
  getOwnMember(call);
  return record('count', { total: 0 });
}

function showJobPost(call: Call, { posterId, createdById, ...post }: StoredJobPost): JobPost {
  const show = (id: number) => {
    const member = call.db.get(members).byId(id);
    if (!member) throw new Error(`Job post ${post.id} names nobody`);
    return showProfile(call, member);
  };
  return {
    ...post,
    posterProfile: show(posterId),
    createdByProfile: show(createdById),
    viewerSaves: [],
    viewerContracts: [],
  };
}
