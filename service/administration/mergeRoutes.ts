import { AdminLevel } from '@/core/vocabulary/enums';

import { createDupeReport } from '../profile/dupeReport';
import { getMember, requireStaff } from '../profile/profileRights';
import { secondProfiles } from '../profile/secondProfiles';
import { showFullProfile } from '../profile/showProfile';
import { record, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { mails } from '../session/mails';
import { forStaff } from './staffRoute';

/** Makes one profile out of two. */
export const mergeRoutes: Routes = {
  'GET /v2/profiles/:slug/get-dupe-report/:other': forStaff((call, member) =>
    record('profileDupeReport', createDupeReport(call.db, member, getMember(call, 'other'))),
  ),
  'POST /v2/admin/profiles/:slug/merge/:other': forStaff((call, source) => {
    const target = getMember(call, 'other');
    const { reasonsCantBeMerged, mustBeDestinationToMerge } = createDupeReport(call.db, target, source);
    requireStaff(call, AdminLevel);
    if (reasonsCantBeMerged.length > 0 || mustBeDestinationToMerge)
      throw new Refusal('userError', `These profiles can’t be merged: ${reasonsCantBeMerged.join(', ')}`);

    call.db.get(secondProfiles).join(source, target, call.member);
    const body = call.bodyText('emailText');
    const to = target.account.email;
    if (body && to) {
      const link = `${call.request.origin}/${target.profile.slug}`;
      call.db.get(mails).unshift({
        to,
        subject: 'Your profiles are merged',
        body,
        link,
        dateSent: Date.now(),
      });
    }
    return record('profile', showFullProfile(call, target));
  }),
};
