export const publisherScreens = {
  CallForWorkAddScreen: { title: 'New call', promise: 'Tell creatives what your magazine looks for.' },
  CallForWorkEditScreen: {
    title: 'Edit call',
    promise: 'Change what you look for, the dates and the prices.',
  },
  PublicationDetailScreen: { title: 'Publication', promise: 'The issue, and where to read it.' },
  AddPublicationScreen: { title: 'New publication', promise: 'Add an issue, an editorial or a cover.' },
  EditPublicationScreen: { title: 'Edit publication', promise: 'Change its title and its links.' },
  PublisherDashboardScreen: { title: 'Submissions', promise: 'Everything that was sent to your magazine.' },
  SubscriptionCommissionTermsScreen: {
    title: 'Commission program',
    promise: 'How your magazine earns with Pelgra.',
  },
};
