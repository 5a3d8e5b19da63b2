import { StartAddWorkScreen } from './first-photos/StartAddWorkScreen';
import { HomeScreen } from './home/HomeScreen';
import { AcceptInviteScreen } from './invite/accept/AcceptInviteScreen';
import { StartScreen } from './start/StartScreen';
import { HiringPreferencesScreen } from './welcome/HiringPreferencesScreen';
import { NotificationsPromptScreen } from './welcome/NotificationsPromptScreen';
import { WelcomeScreen } from './welcome/WelcomeScreen';

export const signUpScreens = {
  HomeScreen: () => HomeScreen,
  StartScreen: () => StartScreen,
  NotificationsPromptScreen: () => NotificationsPromptScreen,
  AcceptInviteScreen: () => AcceptInviteScreen,
  WelcomeScreen: () => WelcomeScreen,
  StartAddWorkScreen: () => StartAddWorkScreen,
  HiringPreferencesScreen: () => HiringPreferencesScreen,
};
