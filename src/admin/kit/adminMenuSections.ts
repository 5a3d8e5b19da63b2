interface AdminMenuLink {
  readonly label: string;
  /** On the web app. */
  readonly path: string;
  readonly isForSuperAdmins?: boolean;
  /** Stands apart from the links above it. */
  readonly startsGroup?: boolean;
}

interface AdminMenuSection {
  readonly title: string;
  readonly isForSuperAdmins?: boolean;
  readonly links: readonly AdminMenuLink[];
}

const ADMIN: AdminMenuSection = {
  title: 'Admin',
  links: [
    { label: 'Dashboard', path: '/admin/dashboard' },
    { label: 'Profiles', path: '/admin/profiles' },
    { label: 'Organizations', path: '/admin/profiles?profileType=organization' },
    { label: 'Portfolio Review', path: '/admin/portfolio-review' },
    { label: 'Websites', path: '/admin/websites' },
    { label: 'Messages', path: '/admin/message-list' },
    { label: 'Work Comments', path: '/admin/comments' },
    { label: 'Blocked Profiles', path: '/admin/blocked-profiles' },
    { label: 'Blocked Works', path: '/admin/blocked-works' },
    { label: 'Content Categories', path: '/admin/content-categories' },
    { label: 'Settings', path: '/admin/embed-backend/alt-settings', isForSuperAdmins: true },
    { label: 'Submission Fees', path: '/admin/embed-backend/pelgra-fees', isForSuperAdmins: true },
    { label: 'Metabase Reports', path: '/admin/metabase-reports', isForSuperAdmins: true },
    { label: 'Add Organization', path: '/organizations/add', startsGroup: true },
    { label: 'Add Unclaimed Profile', path: '/admin/add-unclaimed-profile' },
    { label: 'Sponsored Listings', path: '/admin/call-for-work-sponsored-listings?sortOrder=asc' },
  ],
};

const SUPPORT_REQUESTS: AdminMenuSection = {
  title: 'Support Requests',
  links: [
    { label: 'All Support Requests', path: '/admin/support-requests?requestStatus=review_required' },
    {
      label: 'Delete Requests',
      path: '/admin/support-requests?requestType=delete&requestStatus=review_required',
    },
    {
      label: 'Merge Requests',
      path: '/admin/support-requests?requestType=merge&requestStatus=review_required',
    },
  ],
};

const REPORTED_RECORDS: AdminMenuSection = {
  title: 'Reported Records',
  links: [
    { label: 'Reported Works', path: '/admin/embed-backend/reported-images' },
    { label: 'Reported Profiles', path: '/admin/embed-backend/reported-profiles' },
    { label: 'Comment Spam Report', path: '/admin/comment-spam-report' },
  ],
};

const COMMUNICATION: AdminMenuSection = {
  title: 'Communication',
  isForSuperAdmins: true,
  links: [
    { label: 'Broadcasts', path: '/admin/broadcasts' },
    { label: 'Send Push Notification', path: '/admin/push-notifications' },
    { label: 'Email Notifications', path: '/admin/embed-backend/email-notifications' },
    { label: 'Email Provider Sync', path: '/admin/embed-backend/external-email-provider/view-sync-records' },
    { label: 'Newsletter Info', path: '/admin/newsletter-info' },
    { label: 'Newsletter Processing', path: '/admin/embed-backend/newsletter/manage-processing' },
    { label: 'Job Post Digest Info', path: '/admin/job-post-digests' },
  ],
};

const REPORTS: AdminMenuSection = {
  title: 'Reports',
  isForSuperAdmins: true,
  links: [
    { label: 'Payout Report', path: '/admin/embed-backend/profile/submission-counts-form' },
    { label: 'Pub Sub Percentiles', path: '/admin/embed-backend/view-publisher-submission-percentile' },
    { label: 'Pub Influence Rank', path: '/admin/embed-backend/view-publisher-influence-ranking' },
    { label: 'Owners Compliance', path: '/admin/embed-backend/account-owners/out-of-compliance' },
    { label: 'Account Owners', path: '/admin/embed-backend/account-owners' },
    { label: 'Top Inviters', path: '/admin/embed-backend/invite' },
    { label: 'Submitter Spending', path: '/admin/embed-backend/profiles/profile-spending' },
    { label: 'Tear Sheet Stats', path: '/admin/embed-backend/tear-sheet-stats' },
  ],
};

const DATA_QUALITY: AdminMenuSection = {
  title: 'Data Quality',
  isForSuperAdmins: true,
  links: [
    { label: 'Re-Indexing', path: '/admin/embed-backend/re-index' },
    { label: 'Merge Profiles', path: '/admin/profiles/merge' },
    { label: 'Merge Works', path: '/admin/embed-backend/works/merge' },
    { label: 'Convert to Org', path: '/admin/embed-backend/profiles/profile-to-org' },
    { label: 'Convert to Org w/ Rep', path: '/admin/embed-backend/profiles/profile-to-org-with-rep' },
    { label: 'Paid Unfinished Subs', path: '/admin/embed-backend/unfinished-paid-submissions' },
    { label: 'IG Scrape Results', path: '/admin/embed-backend/instagram/search' },
    { label: 'IG Scrape Batch', path: '/admin/embed-backend/instagram/view-process-batch' },
    { label: 'IG Scrape Test', path: '/admin/embed-backend/instagram/instagram-scrape-test' },
    { label: 'IG Scrape Info', path: '/admin/instagram-scraper-info-list' },
    { label: 'Location Info', path: '/admin/locations' },
    { label: 'Work Metadata', path: '/admin/work-metadata-list' },
    { label: 'Reprocess Work Metadata', path: '/admin/work-metadata-reprocess' },
    { label: 'Queue Info', path: '/admin/queue-info' },
  ],
};

const OLD_ADMIN: AdminMenuSection = {
  title: 'Old Admin',
  isForSuperAdmins: true,
  links: [
    { label: 'Profile Index', path: '/admin/embed-backend/profiles/alt-search' },
    { label: 'Org Profile Report', path: '/admin/embed-backend/orgs' },
    { label: 'All Activity', path: '/admin/embed-backend/activity' },
    { label: 'All Specialties', path: '/admin/embed-backend/specialty' },
    { label: 'All Submissions', path: '/admin/embed-backend/submissions' },
    { label: 'All Works', path: '/admin/embed-backend/manage-portfolio-images' },
  ],
};

const SECTIONS = [ADMIN, SUPPORT_REQUESTS, REPORTED_RECORDS, COMMUNICATION, REPORTS, DATA_QUALITY, OLD_ADMIN];

/** The index of the staff's pages, for staff or for those above them. */
export function getAdminMenuSections({
  isFullAdmin,
}: {
  readonly isFullAdmin: boolean;
}): readonly AdminMenuSection[] {
  if (isFullAdmin) return SECTIONS;
  return SECTIONS.filter((section) => !section.isForSuperAdmins).map((section) => ({
    ...section,
    links: section.links.filter((link) => !link.isForSuperAdmins),
  }));
}
