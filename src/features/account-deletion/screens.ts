import { AccountDeletedConfirmationScreen } from './AccountDeletedConfirmationScreen';
import { DeleteRequestScreen } from './DeleteRequestScreen';

export const accountDeletionScreens = {
  DeleteRequestScreen: () => DeleteRequestScreen,
  AccountDeletedConfirmationScreen: () => AccountDeletedConfirmationScreen,
};
