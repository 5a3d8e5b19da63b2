import { getOwnMember } from '../profile/profileRights';
import { record, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { canSeeWork } from './workRights';
import { works } from './works';

/** Works that an organisation shows as its covers. */
export const coverRoutes: Routes = {
  'GET /v2/covers/is-cover/:id': (call) => {
    const work = call.db.get(works).byId(Number(call.param('id')));
    return record('boolean', { boolean: !!work && work.coverOf.size > 0 });
  },
  'POST /v2/covers/:slug': (call) => {
    getNamedWork(call).coverOf.add(getOwnMember(call).id);
  },
  'POST /v2/covers/:slug/remove': (call) => {
    getNamedWork(call).coverOf.delete(getOwnMember(call).id);
  },
};

function getNamedWork(call: Call) {
  const work = call.db.get(works).byId(Number(call.body.workId));
  if (!work || !canSeeWork(call.db, call.viewer, work)) throw new Refusal('notFound', 'Photo not found');
  return work;
}
