export const notificationsScreens = {
  InboxScreen: { title: 'Inbox', promise: 'Your notifications, messages and submissions.' },
  BroadcastMessageScreen: { title: 'News', promise: 'What is new at Pelgra.' },
};
