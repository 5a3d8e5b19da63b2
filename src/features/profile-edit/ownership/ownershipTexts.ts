export const ownershipTexts = {
  // claiming a profile that others made
  backToVerification: 'Back to Verification',
  claimAndMergeProfile: 'Claim and Merge Profile',
  claimCertification: 'Do you certify that you are this person, and that this profile should be yours?',
  claimLegal: 'Claiming a profile of somebody else is against our terms, and may close your account.',
  claimVerification: 'Connect an account that shows who you are. We never post anything in your name.',
  claimYourProfile: 'Claim Your Profile',
  mergeCertification:
    'Do you certify that this profile is yours, and that all photos and information should be merged into your current profile?',
  mergeProfileRequestCompletedMessage:
    'The photos and other information from this profile have been merged into yours.',
  mergeProfileRequestCompletedTitle: 'Merge Complete',
  mergeProfileRequestDeclinedMessage:
    'Either you or a Pelgra reviewer has determined that this profile should not be merged into yours. If this is in error, please contact support.',
  mergeProfileRequestDeclinedTitle: 'Merge Declined',
  mergeProfileRequestFailedMessage:
    'Some of the information in this profile could not be automatically merged. The Pelgra support team will notify you when the merge is complete.',
  mergeProfileRequestFailedTitle: 'Merge In Progress',
  mergeProfileRequestSubmittedMessage:
    'A request to merge this profile into yours has been submitted to the Pelgra review team. We will notify you when the merge has been completed.',
  mergeProfileRequestSubmittedTitle: 'Request Submitted',
  needHelp: 'Need help?',
  noNeverMind: 'No, never mind',
  requestManualReview: 'Request Manual Review',
  skipConfirmationMessage:
    'Without a connected account, our team has to look into your request. That can take several days.',
  verifyYourIdentity: 'Verify Your Identity',

  // showing who one is
  identityVerification: 'Identity Verification',
  identityVerificationText:
    'Show us an official photo ID and your face. It takes about two minutes, and tells others that you are who you say.',

  // the link of a mail that shows whose a profile is
  unableToVerifyEmail: 'This link has expired or was used before. You can ask for a new one.',
  verifyEmail: 'Verify Email',

  viewYourProfile: 'View Your Profile',
} as const;
