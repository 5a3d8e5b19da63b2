import { StartAddWorkScreen } from '@/features/add-work/start/StartAddWorkScreen';

import { HomeScreen } from './home/HomeScreen';
import { AcceptInviteScreen } from './invite/accept/AcceptInviteScreen';
import { EmailLoginScreen } from './login/email/EmailLoginScreen';
import { ResetPasswordScreen } from './login/password/ResetPasswordScreen';
import { EmailSignupScreen } from './login/signup/EmailSignupScreen';
import { TokenLoginScreen } from './login/token/TokenLoginScreen';
import { HiringPreferencesScreen } from './onboarding/HiringPreferencesScreen';
import { NotificationsPromptScreen } from './onboarding/NotificationsPromptScreen';
import { WelcomeScreen } from './onboarding/WelcomeScreen';
import { StartScreen } from './start/StartScreen';

export const authScreens = {
  HomeScreen: () => HomeScreen,
  StartScreen: () => StartScreen,
  EmailLoginScreen: () => EmailLoginScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  TokenLoginScreen: () => TokenLoginScreen,
  EmailSignupScreen: () => EmailSignupScreen,
  NotificationsPromptScreen: () => NotificationsPromptScreen,
  AcceptInviteScreen: () => AcceptInviteScreen,
  WelcomeScreen: () => WelcomeScreen,
  StartAddWorkScreen: () => StartAddWorkScreen,
  HiringPreferencesScreen: () => HiringPreferencesScreen,
};
