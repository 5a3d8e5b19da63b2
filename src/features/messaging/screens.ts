export const messagingScreens = {
  ConversationScreen: null,
};
