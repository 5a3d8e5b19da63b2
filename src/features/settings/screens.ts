export const settingsScreens = {
  MenuScreen: null,
  SettingsListScreen: null,
  SettingsDetailScreen: null,
  ContactScreen: null,
  BrowserModalScreen: null,
  TermsScreen: null,
  PrivacyPolicyScreen: null,
  DeleteRequestScreen: null,
  AccountDeletedConfirmationScreen: null,
  MissionScreen: null,
};
