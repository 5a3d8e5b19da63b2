import { ModelCheckupScreen } from './checkup/ModelCheckupScreen';
import { FinishProfileScreen } from './finish-profile/FinishProfileScreen';
import { FollowLoveScreen } from './follow-love/FollowLoveScreen';

export const onboardingScreens = {
  FinishProfileScreen: () => FinishProfileScreen,
  FollowLoveScreen: () => FollowLoveScreen,
  ModelCheckupScreen: () => ModelCheckupScreen,
};
