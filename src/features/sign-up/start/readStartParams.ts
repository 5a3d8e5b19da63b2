import { readFlag, readNumber, readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

import { parseInviteStep } from '../invite/inviteSteps';

/** What brought the visitor, and how far they are. */
export function readStartParams(params: RouteParams) {
  const source = readText(params.source) ?? '';
  return {
    source,
    target: readText(params.target) ?? readText(params.from) ?? '',
    email: readText(params.email),
    inviteToken: readText(params.invite),
    inviteStep: parseInviteStep(params.inviteStep),
    inviteRecipientProfileId: readNumber(params.inviteRecipientProfileId) || null,
    isInviteComplete: readFlag(params.inviteComplete) === true,
    /** "login" for members; all others are about to sign up. */
    intent: readText(params.intent) ?? (isLoginIntentSource(source) ? 'login' : null),
    profileSlug: readText(params.profileSlug),
  };
}

/** Pages that only members can open: whoever is sent from one most likely is a member. */
const LOGIN_SOURCES = [
  'jobContractPage',
  'invalidResetLink',
  'addWorkPage',
  'editWorkPage',
  'inboxPage',
  'invitePage',
  'inviteTeamPage',
  'connectionRequestsPage',
  'menuPage',
  'finishProfilePage',
  'acceptInvitePage',
  'publisherDashboardPage',
  'settingsDetailPage',
  'settingsListPage',
  'submissionCheckoutPage',
  'submissionPage',
  'submitPage',
  'businessSetupPage',
  'addCategoryPage',
  'editCategoryPage',
  'adminPage',
  'legacyAdminPage',
  'legacyAdminPortfolioReviewPage',
  'notableChecklistPage',
  'deleteRequestPage',
  'modelCheckupPage',
];

export function isLoginIntentSource(source: string): boolean {
  return LOGIN_SOURCES.includes(source);
}
