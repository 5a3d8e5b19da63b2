export const commissionTexts = {
  subscriptionCommissionProgram: 'Commission program',
  readAndAgreeToTheTerms: 'Read the terms of the program, and agree to them to take part.',
  termsAgreedToOn: 'You agreed to these terms on',
  doNotAgree: 'Don’t Agree',
} as const;
