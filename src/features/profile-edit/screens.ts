export const profileEditScreens = {
  NotableChecklistScreen: { title: 'Become notable', promise: 'What it takes, and how far you are.' },
  StartVerificationScreen: {
    title: 'Verify who you are',
    promise: 'So that everyone knows it is really you.',
  },
  ProfileVerifyOwnershipScreen: { title: 'Is this you?', promise: 'Show that this profile is yours.' },
  ProfileDupeListScreen: {
    title: 'One of you',
    promise: 'Profiles that may be yours as well, to join into one.',
  },
};
