export const authScreens = {
  HomeScreen: null,
  StartScreen: null,
  EmailLoginScreen: null,
  ResetPasswordScreen: null,
  TokenLoginScreen: null,
  EmailSignupScreen: null,
  NotificationsPromptScreen: null,
  AcceptInviteScreen: null,
  WelcomeScreen: null,
  StartAddWorkScreen: null,
  HiringPreferencesScreen: null,
};
