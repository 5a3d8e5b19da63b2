import { AddBusinessProfileScreen } from './add-business/AddBusinessProfileScreen';
import { ConvertedOrgProfileSetupScreen } from './setup/ConvertedOrgProfileSetupScreen';
import { LinksSetupScreen } from './setup/LinksSetupScreen';
import { LogoSetupScreen } from './setup/LogoSetupScreen';
import { OrgBusinessInfoSetupScreen } from './setup/OrgBusinessInfoSetupScreen';

export const orgsScreens = {
  AddBusinessProfileScreen: () => AddBusinessProfileScreen,
  OrgBusinessInfoSetupScreen: () => OrgBusinessInfoSetupScreen,
  ConvertedOrgProfileSetupScreen: () => ConvertedOrgProfileSetupScreen,
  LinksSetupScreen: () => LinksSetupScreen,
  LogoSetupScreen: () => LogoSetupScreen,
};
