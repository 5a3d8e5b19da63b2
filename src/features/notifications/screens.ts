export const notificationsScreens = {
  InboxScreen: null,
  BroadcastMessageScreen: null,
};
