export const teamCreditTexts = {
  countUnverified: '{{count}} unverified',
  sendCollabLinkToVerifyCredits: 'Send {{name}} this link to verify their credit',
  sendReminder: 'Send Reminder',
  sendTeamLinkToVerifyCredits: 'Send your team this link to verify their credits',
  submissionTeamInviteNote:
    'The link works for everybody on your team. Whoever opens it can claim their profile, and their credit is verified.',
  submissionVerifyCreditsTitle: 'Verify your team’s credits',
  unverifiedCreditsCount: { one: '{{count}} Unverified Credit', other: '{{count}} Unverified Credits' },
  verified: 'Verified',
  verifyCredits: 'Verify Credits',
  verifyCreditsText: 'Publishers prefer 100% verified credits',
} as const;
