import { notify } from '../notifications/notify';
import { members } from '../profile/members';
import type { Call } from '../server/call';
import type { StoredJobContract } from './jobContracts';
import type { StoredJobPost } from './jobPosts';
import { getPeople } from './jobRights';

const TYPE = 'job_post_activity';

/** Tells the other side of a contract what happened. */
export function tellOtherSide(
  call: Call,
  { contract, post }: { readonly contract: StoredJobContract; readonly post: StoredJobPost },
  isByApplicant: boolean,
  text: string,
) {
  const [fromId, toId] = isByApplicant
    ? [contract.applicantProfileId, post.posterId]
    : [post.posterId, contract.applicantProfileId];
  const path = `/job-contract-detail?jobPostSlug=${post.slug}&contractId=${contract.id}`;
  tell(call, fromId, toId, text, path);
}

/** Tells members what our team decided. */
export function tellFromTeam(call: Call, toId: number, text: string, { slug }: StoredJobPost) {
  const team = call.db.get(members).bySlug('pelgra');
  if (team) tell(call, team.id, toId, text, `/jobs/${slug}`);
}

export function tellAboutPost(call: Call, post: StoredJobPost, toId: number, text: string) {
  tell(call, post.posterId, toId, text, `/jobs/${post.slug}`);
}

function tell(call: Call, fromId: number, toId: number, text: string, path: string) {
  const from = call.db.get(members).byId(fromId);
  if (!from) return;
  for (const to of getPeople(call, toId)) notify(call.db, to, { type: TYPE, from, text, path });
}
