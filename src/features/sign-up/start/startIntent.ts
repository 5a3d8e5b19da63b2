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
