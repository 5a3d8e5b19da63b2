import { InboxScreen } from './inbox/InboxScreen';

export const notificationsScreens = {
  InboxScreen: () => InboxScreen,
  BroadcastMessageScreen: { title: 'News', promise: 'What is new at Pelgra.' },
};
