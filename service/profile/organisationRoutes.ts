import type { Db } from '../db';
import { record } from '../server/answers';
import type { Routes } from '../server/router';
import { getOwnMember } from './profileRights';

/** What organisations told us about their business, by their id. */
const answers = (_db: Db) => new Map<number, unknown>();

/** What only organisations have: answers about the business. */
export const organisationRoutes: Routes = {
  'GET /v2/organizations/:slug/org-info': (call) =>
    record('orgInfo', call.db.get(answers).get(getOwnMember(call).id)),
  'POST /v2/organizations/:slug/update-info': (call) => {
    call.db.get(answers).set(getOwnMember(call).id, call.body.orgInfo);
  },
};
