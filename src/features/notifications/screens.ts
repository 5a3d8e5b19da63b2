import { BroadcastMessageScreen } from './broadcasts/BroadcastMessageScreen';
import { InboxScreen } from './inbox/InboxScreen';

export const notificationsScreens = {
  InboxScreen: () => InboxScreen,
  BroadcastMessageScreen: () => BroadcastMessageScreen,
};
