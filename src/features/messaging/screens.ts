export const messagingScreens = {
  ConversationScreen: { title: 'Conversation', promise: 'Your messages with each other.' },
};
