export const submissionsTexts = {
  verifyYourCreditOnPelgra: 'Verify your credit on Pelgra',
  anyStatus: 'Any Status',
  unfinished: 'Unfinished',
  awaitingDecision: 'Awaiting Decision',
  notAccepted: 'Not Accepted',
  canceled: 'Canceled',
} as const;
