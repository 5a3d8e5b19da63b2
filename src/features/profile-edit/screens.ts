export const profileEditScreens = {
  NotableChecklistScreen: null,
  StartVerificationScreen: null,
  ProfileVerifyOwnershipScreen: null,
  ProfileDupeListScreen: null,
};
