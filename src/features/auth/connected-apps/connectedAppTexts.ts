export const connectedAppTexts = {
  appleConnected: 'Apple Connected',
  connectApple: 'Connect Apple',
  connectFacebook: 'Connect Facebook',
  connectInstagram: 'Connect Instagram',
  connectWithGoogle: 'Connect Google',
  continueWithInstagram: 'Continue with Instagram',
  disconnectApple: 'Disconnect Apple',
  disconnectFacebook: 'Disconnect Facebook',
  disconnectGoogle: 'Disconnect Google',
  disconnectInstagram: 'Disconnect Instagram',
  facebookConnected: 'Facebook Connected',
  googleConnected: 'Google Connected',
  instagramConnected: 'Instagram Connected',
  signInToInstagram: 'Sign in to Instagram',

  connectedApp: '{{appType}} connected',
  disconnectedApp: '{{appType}} disconnected',
  duplicateConnectedAppDetected: 'This account is taken',
  duplicateConnectedAppDetectedMessage:
    'Your {{appType}} account is connected to another Pelgra profile. Disconnect it there first, or join the two profiles.',
} as const;
