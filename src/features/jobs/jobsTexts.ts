export const jobsTexts = {
  // What stands on a card
  memberLeft: 'This member is no longer on Pelgra',
  seeking: 'Seeking',

  // What a chat's job leads to
  view: 'View',
  viewProposal: 'View Proposal',
  withdrawn: 'Withdrawn',

  // The job board
  allJobs: 'All',
  appliedJobs: 'Applied',
  postedJobs: 'Posted',
  comingSoon: 'Coming Soon',
  jobSearchResults: 'Search Results',
  jobsForYou: 'For You',
  jobsLaunchDate: 'Launching December 9',
  moreOpportunities: 'More Opportunities',
  morePostedJobs: '{{number}} more posts',
  noJobResults: 'No results',
  noJobResultsIn: 'No results in {{cityName}}',
  noJobResultsNearYou: 'No results near you',
  peopleNearYou: 'People Near You',
  reachOutToPeopleNearYou: 'Reach out to discuss working together',
  applicationSent: 'Applied',
  applicationUnfinished: 'Unfinished',
  connectAroundTheWorld: 'Connect with industry pros from around the world',
  eitherProjectsCollaborations: 'Paid or unpaid',
  findMorePeople: 'Find More People',
  gotIt: 'Got It',
  losAngeles: 'Los Angeles',
  moreJobCitiesSoon: 'The Pelgra Job Board is live exclusively in Los Angeles. More cities coming soon!',
  noSavedPosts: 'No saved posts yet',
  postJob: 'Post Job',
  jobBoard: 'Job Board',
  nowServing: 'NOW SERVING',
  payment: 'Payment',
  role: 'Role',
  viewAllPosts: 'View All Posts',

  // What happened, after the names of those who did it
  addedAttachments: { one: 'added 1 attachment', other: 'added {{count}} attachments' },
  removedAttachments: { one: 'removed 1 attachment', other: 'removed {{count}} attachments' },

  addAttachments: 'Add attachments',

  proposalSent: 'Proposal Sent',
  notAcceptedPostClosed: 'Not Accepted / Post Closed',
  inReview: 'In Review',
  restricted: 'Restricted',
  scheduled: 'Scheduled',
} as const;
