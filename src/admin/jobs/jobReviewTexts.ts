export const jobReviewTexts = {
  applications: 'Applications',
  contractStatus: 'Contract Status',
  countResults: { one: '{{count}} result', other: '{{count}} results' },
  jobPosts: 'Job Posts',
  postModerationStatus: 'Moderation Status',
  postStatus: 'Post Status',
} as const;
