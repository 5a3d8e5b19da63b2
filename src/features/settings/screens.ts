import { SettingsDetailScreen } from './detail/SettingsDetailScreen';

export const settingsScreens = {
  MenuScreen: { title: 'Menu', promise: 'Your profiles, your settings and help.' },
  SettingsListScreen: { title: 'Settings', promise: 'Your profile, your account and your notifications.' },
  SettingsDetailScreen: () => SettingsDetailScreen,
  ContactScreen: { title: 'Contact us', promise: 'Write to us. A person answers.' },
  BrowserModalScreen: { title: 'Page', promise: 'A page from the web.' },
  TermsScreen: { title: 'Terms', promise: 'What we promise each other.' },
  PrivacyPolicyScreen: { title: 'Privacy', promise: 'What we know about you, and what for.' },
  DeleteRequestScreen: { title: 'Delete account', promise: 'Leave, and take everything with you.' },
  AccountDeletedConfirmationScreen: { title: 'Goodbye', promise: 'Your account is deleted. Take care.' },
  MissionScreen: { title: 'Our mission', promise: 'Why we do this.' },
};
