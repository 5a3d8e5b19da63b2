import type { Db } from '../db';
import { members } from '../profile/members';
import { getOwnMember } from '../profile/profileRights';
import { showProfile } from '../profile/showProfile';
import { records } from '../server/answers';
import type { Routes } from '../server/router';

/** By member: the page that they came from when they signed up. */
export const signupPaths = (_db: Db) => new Map<number, string>();

export const visitRoutes: Routes = {
  'GET /v2/profiles/:slug/tracking-sessions': (call) => {
    const path = call.db.get(signupPaths).get(getOwnMember(call).id);
    if (path === undefined) return records('trackingSession', []);
    const referrer = call.db.get(members).bySlug(path.split(/[/?]/)[1] ?? '');
    return records('trackingSession', [
      { trackingPurpose: 'signup', referringProfile: referrer && showProfile(call, referrer) },
    ]);
  },
};
