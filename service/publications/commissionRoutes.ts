import { changeAccount } from '../profile/changeMember';
import type { Routes } from '../server/router';
import { getSpeaker } from '../session/speaker';

/** What magazines agree to before they give discounts. */
export const commissionRoutes: Routes = {
  'POST /v2/publisher/subscription-commission-terms-agreed': (call) => {
    changeAccount(getSpeaker(call, 'orgSlug').profile, { subscriptionCommissionTermsAgreedDate: Date.now() });
  },
};
