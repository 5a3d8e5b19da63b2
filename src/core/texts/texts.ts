import { callAdminTexts } from '@/admin/calls/callAdminTexts';
import { debugTexts } from '@/admin/debug/debugTexts';
import { jobReviewTexts } from '@/admin/jobs/jobReviewTexts';
import { mergeTexts } from '@/admin/merge/mergeTexts';
import { moderationTexts } from '@/admin/moderation/moderationTexts';
import { profileAdminTexts } from '@/admin/profiles/profileAdminTexts';
import { supportRequestTexts } from '@/admin/requests/supportRequestTexts';
import { adminSettingsTexts } from '@/admin/settings/adminSettingsTexts';
import { appTexts } from '@/app/appTexts';
import { getOwn } from '@/core/store/keyedRecord';
import { coreTexts } from '@/core/texts/coreTexts';
import { domainTexts } from '@/domain/domainTexts';
import { jobTexts } from '@/domain/jobs/jobTexts';
import { deletionTexts } from '@/features/account-deletion/deletionTexts';
import { addWorkTexts } from '@/features/add-work/addWorkTexts';
import { creditTexts } from '@/features/add-work/credits/creditTexts';
import { authTexts } from '@/features/auth/authTexts';
import { connectedAppTexts } from '@/features/auth/connected-apps/connectedAppTexts';
import { loginTexts } from '@/features/auth/login/loginTexts';
import { callsTexts } from '@/features/calls/callsTexts';
import { discoverTexts } from '@/features/discover/discoverTexts';
import { discoverFilterTexts } from '@/features/discover/filters/discoverFilterTexts';
import { photoSearchTexts } from '@/features/discover/photos/photoSearchTexts';
import { feedTexts } from '@/features/feed/feedTexts';
import { getPublishedTexts } from '@/features/get-published/getPublishedTexts';
import { jobContractScreenTexts } from '@/features/job-contracts/jobContractScreenTexts';
import { jobContractTexts } from '@/features/job-contracts/jobContractTexts';
import { jobClientTexts } from '@/features/jobs/client/jobClientTexts';
import { jobPostPageTexts } from '@/features/jobs/detail/jobPostPageTexts';
import { jobsTexts } from '@/features/jobs/jobsTexts';
import { messagingTexts } from '@/features/messaging/messagingTexts';
import { modelCardTexts } from '@/features/model-card/modelCardTexts';
import { contactTexts } from '@/features/network/contacts/contactTexts';
import { inviteTexts } from '@/features/network/invites/inviteTexts';
import { networkTexts } from '@/features/network/networkTexts';
import { notificationsTexts } from '@/features/notifications/notificationsTexts';
import { notificationSettingsTexts } from '@/features/notifications/settings/notificationSettingsTexts';
import { finishProfileTexts } from '@/features/onboarding/finish-profile/finishProfileTexts';
import { onboardingTexts } from '@/features/onboarding/onboardingTexts';
import { addBusinessTexts } from '@/features/orgs/add-business/addBusinessTexts';
import { businessInfoTexts } from '@/features/orgs/business-info/businessInfoTexts';
import { coverTexts } from '@/features/orgs/cover/coverTexts';
import { logoTexts } from '@/features/orgs/logo/logoTexts';
import { orgsTexts } from '@/features/orgs/orgsTexts';
import { orgSettingsTexts } from '@/features/orgs/settings/orgSettingsTexts';
import { peopleTexts } from '@/features/people/peopleTexts';
import { photosTexts } from '@/features/photos/photosTexts';
import { duplicateTexts } from '@/features/profile-edit/duplicates/duplicateTexts';
import { ownershipTexts } from '@/features/profile-edit/ownership/ownershipTexts';
import { profileEditTexts } from '@/features/profile-edit/profileEditTexts';
import { profileTexts } from '@/features/profile/profileTexts';
import { publicationTexts } from '@/features/publications/publicationTexts';
import { callFormTexts } from '@/features/publisher/call-form/callFormTexts';
import { commissionTexts } from '@/features/publisher/commission/commissionTexts';
import { pricingOptionTexts } from '@/features/publisher/options/pricingOptionTexts';
import { publisherTexts } from '@/features/publisher/publisherTexts';
import { safetyTexts } from '@/features/safety/safetyTexts';
import { accountTexts } from '@/features/settings/account/accountTexts';
import { blockingTexts } from '@/features/settings/blocking/blockingTexts';
import { settingsTexts } from '@/features/settings/settingsTexts';
import { sharingTexts } from '@/features/sharing/sharingTexts';
import { signUpTexts } from '@/features/sign-up/signUpTexts';
import { submissionChatTexts } from '@/features/submissions/chat/submissionChatTexts';
import { decisionTexts } from '@/features/submissions/decision/decisionTexts';
import { submissionsTexts } from '@/features/submissions/submissionsTexts';
import { teamCreditTexts } from '@/features/submissions/team/teamCreditTexts';
import { submitEditorTexts } from '@/features/submit/editor/submitEditorTexts';
import { submitTexts } from '@/features/submit/submitTexts';
import { websiteAnalyticsTexts } from '@/features/websites/analytics/websiteAnalyticsTexts';
import { websiteDomainTexts } from '@/features/websites/domains/websiteDomainTexts';
import { websiteLinksTexts } from '@/features/websites/links/websiteLinksTexts';
import { websiteSettingsTexts } from '@/features/websites/settings/websiteSettingsTexts';
import { proSetupTexts } from '@/features/websites/setup/proSetupTexts';
import { websiteShareTexts } from '@/features/websites/share/websiteShareTexts';
import { websitesTexts } from '@/features/websites/websitesTexts';
import { workTexts } from '@/features/work/workTexts';
import { limitedTexts } from '@/member/limited/limitedTexts';
import { controlTexts } from '@/ui/controls/controlTexts';
import { dialogTexts } from '@/ui/dialogs/dialogTexts';
import { mediaTexts } from '@/ui/media/mediaTexts';
import { themeTexts } from '@/ui/theme/themeTexts';

// Every English text of the app. A key stands in one of these files only. The one place where core knows the features:
// tables of options take their texts while their modules load, before anybody could hand these over.

/** What the first screens say. */
const firstTexts = {
  ...coreTexts,
  ...themeTexts,
  ...dialogTexts,
  ...controlTexts,
  ...mediaTexts,
  ...domainTexts,
  ...appTexts,
  ...limitedTexts,
  ...peopleTexts,
  ...photosTexts,
  ...feedTexts,
  ...profileTexts,
  ...workTexts,
};

/** What all others say. Their files load with the first of these texts that a screen needs, not while the app starts. */
const readOtherTexts = () => ({
  ...signUpTexts,
  ...getPublishedTexts,
  ...jobTexts,
  ...sharingTexts,
  ...deletionTexts,
  ...addWorkTexts,
  ...creditTexts,
  ...authTexts,
  ...loginTexts,
  ...callsTexts,
  ...discoverTexts,
  ...discoverFilterTexts,
  ...photoSearchTexts,
  ...jobsTexts,
  ...jobClientTexts,
  ...jobContractScreenTexts,
  ...jobPostPageTexts,
  ...jobContractTexts,
  ...messagingTexts,
  ...modelCardTexts,
  ...contactTexts,
  ...inviteTexts,
  ...networkTexts,
  ...notificationSettingsTexts,
  ...notificationsTexts,
  ...onboardingTexts,
  ...finishProfileTexts,
  ...orgsTexts,
  ...addBusinessTexts,
  ...businessInfoTexts,
  ...logoTexts,
  ...coverTexts,
  ...orgSettingsTexts,
  ...duplicateTexts,
  ...ownershipTexts,
  ...profileEditTexts,
  ...publisherTexts,
  ...callFormTexts,
  ...pricingOptionTexts,
  ...commissionTexts,
  ...publicationTexts,
  ...safetyTexts,
  ...accountTexts,
  ...blockingTexts,
  ...connectedAppTexts,
  ...settingsTexts,
  ...submissionsTexts,
  ...submissionChatTexts,
  ...decisionTexts,
  ...teamCreditTexts,
  ...submitTexts,
  ...submitEditorTexts,
  ...websitesTexts,
  ...websiteAnalyticsTexts,
  ...websiteLinksTexts,
  ...websiteDomainTexts,
  ...websiteShareTexts,
  ...websiteSettingsTexts,
  ...proSetupTexts,
  ...debugTexts,
  ...jobReviewTexts,
  ...moderationTexts,
  ...callAdminTexts,
  ...profileAdminTexts,
  ...supportRequestTexts,
  ...adminSettingsTexts,
  ...mergeTexts,
});

let allTexts: (typeof firstTexts & ReturnType<typeof readOtherTexts>) | undefined;

export const getAllTexts = () => (allTexts ??= { ...firstTexts, ...readOtherTexts() });

export function findText(key: string): TextEntry | undefined {
  const texts: Readonly<Record<string, TextEntry>> = Object.hasOwn(firstTexts, key)
    ? firstTexts
    : getAllTexts();
  return getOwn(texts, key);
}

export type TextKey = keyof ReturnType<typeof getAllTexts>;

/** A text, or its forms by number. */
export type TextEntry = string | { readonly one: string; readonly other: string };
