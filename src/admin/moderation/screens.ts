import { AdminScreen } from '../web/AdminScreen';

export const moderationScreens = {
  AdminScreen: () => AdminScreen,
};
