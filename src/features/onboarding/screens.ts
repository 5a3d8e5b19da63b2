export const onboardingScreens = {
  FinishProfileScreen: { title: 'Your profile', promise: 'A few questions, and your profile is ready.' },
  FollowLoveScreen: {
    title: 'Your taste',
    promise: 'Follow genres and love photos, and your feed becomes yours.',
  },
};
