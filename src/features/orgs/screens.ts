import { AddBusinessProfileScreen } from '@/features/orgs/add-business/AddBusinessProfileScreen';
import { ConvertedOrgProfileSetupScreen } from '@/features/orgs/setup/ConvertedOrgProfileSetupScreen';
import { LinksSetupScreen } from '@/features/orgs/setup/LinksSetupScreen';
import { LogoSetupScreen } from '@/features/orgs/setup/LogoSetupScreen';
import { OrgBusinessInfoSetupScreen } from '@/features/orgs/setup/OrgBusinessInfoSetupScreen';
import { ProfileScreen } from '@/features/profile/screen/ProfileScreen';

export const orgsScreens = {
  AddBusinessProfileScreen: () => AddBusinessProfileScreen,
  OrgBusinessInfoSetupScreen: () => OrgBusinessInfoSetupScreen,
  ConvertedOrgProfileSetupScreen: () => ConvertedOrgProfileSetupScreen,
  LinksSetupScreen: () => LinksSetupScreen,
  LogoSetupScreen: () => LogoSetupScreen,
  MyOrgScreen: () => ProfileScreen,
};
