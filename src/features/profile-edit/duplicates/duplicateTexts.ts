export const duplicateTexts = {
  potentialDuplicateProfiles: 'Potential Duplicate Profiles',

  // which ones are the member's
  dupeListSelectProfileDescription:
    'Choose what is yours. We bring its photos, credits and connections together in one profile.',
  dupeListSelectProfileMultiTitle: 'Are these profiles yours?',
  dupeListSelectProfileSingleTitle: 'Is this profile yours?',
  noCollaborations: 'No collaborations',
  notMeContinue: 'Not Me, Continue',
  theseAreMe: 'These Are Me',
  thisIsMe: 'This Is Me',

  // proof
  dupeListVerifyEmailDescription:
    'We sent a link to the address of this profile. Follow it to show that the profile is yours.',
  dupeListVerifyIdentityDescription:
    'Connect an account that you also use elsewhere. We never post anything.',
  dupeListOtherAccountDescription:
    'You asked for this merge as {{name}}. Log in to that account to bring your profiles together there.',
  dupeListOtherAccountTitle: 'Go on in your other account',
  resendEmail: 'Resend Email',
  verifyWithEmail: 'Verify with Email',
  verifyYourIdentityToClaimYourProfiles: 'Verify your identity to claim your profiles',

  // joining them
  choosePrimaryEmail: 'Choose your primary email',
  countProfilesMerged: { one: '{{count}} profile merged', other: '{{count}} profiles merged' },
  countProfilesUnmerged: {
    one: '{{count}} profile to be reviewed',
    other: '{{count}} profiles to be reviewed',
  },
  dupeListMergedProfilesDescription: 'Photos, credits and connections are in one place now.',
  dupeListUnmergedProfilesDescription:
    'Our team looks into what could not be merged at once, and lets you know when it is done.',
  mergeProfiles: 'Merge Profiles',
  mergeRequestSubmitted: 'Request submitted',
  mergeRequestSubmittedDescription:
    'Our team looks into your request, and lets you know when your profiles are merged.',
  profileClaimed: { one: 'Profile merged', other: '{{count}} profiles merged' },
  readyToMergeProfiles: 'Ready to merge your profiles',
  readyToMergeProfilesDescription: 'These become one profile. This can’t be undone.',

  // leaving
  backToClaim: 'Back',
  cancelClaim: 'Cancel Merge',
  dupeListErrorDescription: 'You can go on, and try this again later in your account settings.',
  dupeListErrorTitle: 'That didn’t work',
  dupeListNoDupesDescription: 'We found no other profile that seems to be yours.',
  dupeListNoDupesTitle: 'All in one place',
  skipClaim: 'Skip',
  skipClaimConfirmationMessage:
    'Your profiles will stay apart. You can merge them later in your account settings.',
  noSubmissions: 'No submissions',
  countOfSubmissions: { one: '1 submission', other: '{{count}} submissions' },

  asAnAdminYouCanOnly:
    'As an admin, you can only see this first step. The member must be the one to continue.',
} as const;
