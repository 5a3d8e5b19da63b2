import { changeAccount } from '../profile/changeMember';
import { members } from '../profile/members';
import { mayManage } from '../profile/profileRights';
import { Refusal } from '../server/answers';
import type { Routes } from '../server/router';

/** What magazines agree to before they give discounts. */
export const commissionRoutes: Routes = {
  'POST /v2/publisher/subscription-commission-terms-agreed': (call) => {
    call.requireMember();
    const magazine = call.db.get(members).bySlug(call.bodyText('orgSlug') ?? '');
    if (!magazine) throw new Refusal('notFound', 'Profile not found');
    if (!mayManage(call, magazine))
      throw new Refusal('unauthorized', 'Only those who speak for this magazine can do that.');
    changeAccount(magazine, { subscriptionCommissionTermsAgreedDate: Date.now() });
  },
};
