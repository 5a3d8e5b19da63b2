export const publisherScreens = {
  CallForWorkAddScreen: null,
  CallForWorkEditScreen: null,
  PublicationDetailScreen: null,
  AddPublicationScreen: null,
  EditPublicationScreen: null,
  PublisherDashboardScreen: null,
  SubscriptionCommissionTermsScreen: null,
};
