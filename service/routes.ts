import { inspectionRoutes } from './administration/inspectionRoutes';
import { mergeRoutes } from './administration/mergeRoutes';
import { newsletterPages } from './administration/newsletterPages';
import { profileActionRoutes } from './administration/profileActionRoutes';
import { profileSettingsRoutes } from './administration/profileSettingsRoutes';
import { submissionFigureRoutes } from './administration/submissionFigureRoutes';
import { callAdminRoutes } from './calls/callAdminRoutes';
import { callCoverRoutes } from './calls/callCoverRoutes';
import { callListRoutes } from './calls/callListRoutes';
import { callRoutes } from './calls/callRoutes';
import { embedRoutes } from './calls/embedRoutes';
import { pricingOptionRoutes } from './calls/pricingOptionRoutes';
import { publisherRoutes } from './calls/publisherRoutes';
import { staffCallRoutes } from './calls/staffCallRoutes';
import { contactRoutes } from './contacts/contactRoutes';
import { memberSectionRoutes } from './discover/memberSectionRoutes';
import { searchHistoryRoutes } from './discover/searchHistoryRoutes';
import { feedRoutes } from './feed/feedRoutes';
import { genreRoutes } from './feed/genreRoutes';
import { memberGenreRoutes } from './feed/memberGenreRoutes';
import { photoSearchRoutes } from './feed/photoSearchRoutes';
import { contractStepRoutes } from './jobs/contractStepRoutes';
import { jobContractRoutes } from './jobs/jobContractRoutes';
import { jobListRoutes } from './jobs/jobListRoutes';
import { jobPostRoutes } from './jobs/jobPostRoutes';
import { staffJobRoutes } from './jobs/staffJobRoutes';
import { conversationRoutes } from './messages/conversationRoutes';
import { reportRoutes } from './moderation/reportRoutes';
import { workGenreRoutes } from './moderation/workGenreRoutes';
import { digestRoutes } from './notifications/digestRoutes';
import { notificationRoutes } from './notifications/notificationRoutes';
import { filmRoutes } from './pictures/filmRoutes';
import { pictureRoutes } from './pictures/pictureRoutes';
import { placeRoutes } from './places/placeRoutes';
import { accountRoutes } from './profile/accountRoutes';
import { agencyRoutes } from './profile/agencyRoutes';
import { digitalRoutes } from './profile/digitalRoutes';
import { headshotRoutes } from './profile/headshotRoutes';
import { heroRoutes } from './profile/heroRoutes';
import { linkedAccountRoutes } from './profile/linkedAccountRoutes';
import { memberSearchRoutes } from './profile/memberSearchRoutes';
import { networkRoutes } from './profile/networkRoutes';
import { newOrganisationRoutes } from './profile/newOrganisationRoutes';
import { organisationRoutes } from './profile/organisationRoutes';
import { ownershipRoutes } from './profile/ownershipRoutes';
import { profileEditRoutes } from './profile/profileEditRoutes';
import { profileRoutes } from './profile/profileRoutes';
import { searchRoutes } from './profile/searchRoutes';
import { staffProfileRoutes } from './profile/staffProfileRoutes';
import { teamRoutes } from './profile/teamRoutes';
import { workPreferenceRoutes } from './profile/workPreferenceRoutes';
import { commissionRoutes } from './publications/commissionRoutes';
import { dashboardPages } from './publications/dashboardPages';
import { publicationRoutes } from './publications/publicationRoutes';
import { deleteRequestRoutes } from './requests/deleteRequestRoutes';
import { supportRequestRoutes } from './requests/supportRequestRoutes';
import type { Routes } from './server/router';
import { inviteRoutes } from './session/inviteRoutes';
import { loginRoutes } from './session/loginRoutes';
import { loginSessionRoutes } from './session/loginSessionRoutes';
import { sessionRoutes } from './session/sessionRoutes';
import { signUpRoutes } from './session/signUpRoutes';
import { standInRoutes } from './session/standInRoutes';
import { visitRoutes } from './session/visitRoutes';
import { fontRoutes } from './site/createSitePage';
import { siteRoutes } from './site/siteRoutes';
import { staffPages } from './site/staffPages';
import { submissionActivityRoutes } from './submissions/submissionActivityRoutes';
import { submissionFileRoutes } from './submissions/submissionFileRoutes';
import { submissionRoutes } from './submissions/submissionRoutes';
import { submissionStandInRoutes } from './submissions/submissionStandInRoutes';
import { submissionWorkRoutes } from './submissions/submissionWorkRoutes';
import { uploadRoutes } from './uploads/uploadRoutes';
import { domainRoutes } from './websites/domainRoutes';
import { publicPageRoutes } from './websites/publicPageRoutes';
import { visitRoutes as websiteVisitRoutes } from './websites/visitRoutes';
import { websiteLinkRoutes } from './websites/websiteLinkRoutes';
import { websiteRoutes } from './websites/websiteRoutes';
import { commentRoutes } from './work/commentRoutes';
import { coverRoutes } from './work/coverRoutes';
import { creditRoutes } from './work/creditRoutes';
import { downloadRoutes } from './work/downloadRoutes';
import { metadataRoutes } from './work/metadataRoutes';
import { portfolioRoutes } from './work/portfolioRoutes';
import { takeOverRoutes } from './work/takeOverRoutes';
import { uploadedWorkRoutes } from './work/uploadedWorkRoutes';
import { workRoutes } from './work/workRoutes';

/** Every feature of the service; a new one adds its line. */
export const routes: readonly Routes[] = [
  inspectionRoutes,
  mergeRoutes,
  newsletterPages,
  profileActionRoutes,
  profileSettingsRoutes,
  submissionFigureRoutes,
  callAdminRoutes,
  callCoverRoutes,
  callListRoutes,
  callRoutes,
  embedRoutes,
  pricingOptionRoutes,
  publisherRoutes,
  staffCallRoutes,
  contactRoutes,
  memberSectionRoutes,
  searchHistoryRoutes,
  feedRoutes,
  genreRoutes,
  memberGenreRoutes,
  photoSearchRoutes,
  contractStepRoutes,
  jobContractRoutes,
  jobListRoutes,
  jobPostRoutes,
  staffJobRoutes,
  reportRoutes,
  workGenreRoutes,
  digestRoutes,
  notificationRoutes,
  filmRoutes,
  pictureRoutes,
  placeRoutes,
  deleteRequestRoutes,
  supportRequestRoutes,
  accountRoutes,
  agencyRoutes,
  digitalRoutes,
  headshotRoutes,
  heroRoutes,
  linkedAccountRoutes,
  memberSearchRoutes,
  conversationRoutes,
  networkRoutes,
  organisationRoutes,
  newOrganisationRoutes,
  ownershipRoutes,
  profileEditRoutes,
  profileRoutes,
  searchRoutes,
  staffProfileRoutes,
  teamRoutes,
  workPreferenceRoutes,
  commissionRoutes,
  dashboardPages,
  publicationRoutes,
  inviteRoutes,
  loginRoutes,
  loginSessionRoutes,
  sessionRoutes,
  signUpRoutes,
  standInRoutes,
  visitRoutes,
  fontRoutes,
  siteRoutes,
  staffPages,
  submissionActivityRoutes,
  submissionFileRoutes,
  submissionRoutes,
  submissionStandInRoutes,
  submissionWorkRoutes,
  uploadRoutes,
  domainRoutes,
  publicPageRoutes,
  websiteVisitRoutes,
  websiteLinkRoutes,
  websiteRoutes,
  commentRoutes,
  coverRoutes,
  creditRoutes,
  downloadRoutes,
  metadataRoutes,
  portfolioRoutes,
  takeOverRoutes,
  uploadedWorkRoutes,
  workRoutes,
];
