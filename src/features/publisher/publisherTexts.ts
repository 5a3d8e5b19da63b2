export const publisherTexts = {
  // How a publisher deals with submissions
  aboutAcceptanceRate: 'About the acceptance rate',
  aboutSubmissionVolume: 'About the submission volume',
  acceptanceRate: 'Acceptance rate',
  acceptanceRateDescription:
    'The acceptance rate says how many of the submissions that got an answer were accepted. A low rate is no bad sign: it tells of a publisher that many people want to be in.',
  acceptanceStatsBasedOn: 'Based on the submissions of the last {{days}} days.',
  accepted: 'Accepted',
  bottomPercent: 'bottom {{percent}}%',
  chances: 'Your chances',
  highlySelective: 'Highly selective',
  moderatelySelective: 'Moderately selective',
  notApplicable: 'N/A',
  notSelective: 'Open to most',
  overall: 'Overall',
  percentSubmissionsAcceptedCategory:
    'Percent of the submissions to this call that are accepted: {{percent}}',
  percentSubmissionsAcceptedPublisher:
    'Percent of the submissions to this publisher that are accepted: {{percent}}',
  selective: 'Selective',
  submissionVolume: 'Submission volume',
  submissionVolumeDescription:
    'The submission volume compares how many submissions publishers receive. Where many people submit, an answer can take longer.',
  submissionVolumePercentDescription: '{{orgName}} is in the {{percent}} of all publishers',
  submissionVolumePercentileDescription:
    '{{orgName}} receives more submissions than {{percentile}}% of all publishers',
  submissionVolumeStatsBasedOn: 'Based on the submissions of the last {{days}} days.',
  thisCall: 'This call',
  topPercent: 'top {{percent}}%',
} as const;
