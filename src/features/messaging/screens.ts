import { ConversationScreen } from './conversation/ConversationScreen';

export const messagingScreens = {
  ConversationScreen: () => ConversationScreen,
};
