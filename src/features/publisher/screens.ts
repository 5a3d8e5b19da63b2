import { CallForWorkAddScreen } from './call-form/add/CallForWorkAddScreen';
import { CallForWorkEditScreen } from './call-form/edit/CallForWorkEditScreen';
import { SubscriptionCommissionTermsScreen } from './commission/SubscriptionCommissionTermsScreen';
import { PublisherDashboardScreen } from './dashboard/PublisherDashboardScreen';

export const publisherScreens = {
  CallForWorkAddScreen: () => CallForWorkAddScreen,
  CallForWorkEditScreen: () => CallForWorkEditScreen,
  PublisherDashboardScreen: () => PublisherDashboardScreen,
  SubscriptionCommissionTermsScreen: () => SubscriptionCommissionTermsScreen,
};
