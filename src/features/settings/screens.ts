import { ContactScreen } from './contact/ContactScreen';
import { SettingsDetailScreen } from './detail/SettingsDetailScreen';
import { SettingsListScreen } from './list/SettingsListScreen';
import { MenuScreen } from './menu/MenuScreen';
import { BrowserModalScreen } from './pages/BrowserModalScreen';
import { PrivacyPolicyScreen } from './pages/PrivacyPolicyScreen';
import { TermsScreen } from './pages/TermsScreen';

export const settingsScreens = {
  MenuScreen: () => MenuScreen,
  SettingsListScreen: () => SettingsListScreen,
  SettingsDetailScreen: () => SettingsDetailScreen,
  ContactScreen: () => ContactScreen,
  BrowserModalScreen: () => BrowserModalScreen,
  TermsScreen: () => TermsScreen,
  PrivacyPolicyScreen: () => PrivacyPolicyScreen,
};
