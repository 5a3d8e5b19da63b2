export const onboardingScreens = {
  FinishProfileScreen: null,
  FollowLoveScreen: null,
};
