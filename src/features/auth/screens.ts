import { EmailLoginScreen } from './login/email/EmailLoginScreen';
import { ResetPasswordScreen } from './login/password/ResetPasswordScreen';
import { EmailSignupScreen } from './login/signup/EmailSignupScreen';
import { TokenLoginScreen } from './login/token/TokenLoginScreen';

export const authScreens = {
  EmailLoginScreen: () => EmailLoginScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  EmailSignupScreen: () => EmailSignupScreen,
  TokenLoginScreen: () => TokenLoginScreen,
};
