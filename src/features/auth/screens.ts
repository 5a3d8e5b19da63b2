export const authScreens = {
  HomeScreen: { title: 'Pelgra', promise: 'The network of fashion and photography.' },
  StartScreen: {
    title: 'Join Pelgra',
    promise: 'Sign up or log in, and meet the people you want to work with.',
  },
  EmailLoginScreen: { title: 'Log in', promise: 'Log in with your e-mail address and password.' },
  ResetPasswordScreen: { title: 'New password', promise: 'Choose a new password for your account.' },
  TokenLoginScreen: { title: 'Log in', promise: 'One moment and you are in.' },
  EmailSignupScreen: { title: 'Sign up', promise: 'Your name, your e-mail address, and you are a member.' },
  NotificationsPromptScreen: {
    title: 'Stay in touch',
    promise: 'Hear at once when someone credits, loves or books you.',
  },
  AcceptInviteScreen: { title: 'Your invite', promise: 'Someone wants you on their team.' },
  WelcomeScreen: { title: 'Welcome', promise: 'Good to have you here.' },
  StartAddWorkScreen: {
    title: 'Your first photos',
    promise: 'Show your best photos, so that people know your style.',
  },
  HiringPreferencesScreen: { title: 'Your next hire', promise: 'Whom you look for, and how often.' },
};
