import { ProfileDupeListScreen } from './duplicates/ProfileDupeListScreen';
import { NotableChecklistScreen } from './notable/NotableChecklistScreen';
import { ProfileVerifyOwnershipScreen } from './ownership/ProfileVerifyOwnershipScreen';
import { StartVerificationScreen } from './ownership/StartVerificationScreen';

export const profileEditScreens = {
  NotableChecklistScreen: () => NotableChecklistScreen,
  StartVerificationScreen: () => StartVerificationScreen,
  ProfileVerifyOwnershipScreen: () => ProfileVerifyOwnershipScreen,
  ProfileDupeListScreen: () => ProfileDupeListScreen,
};
