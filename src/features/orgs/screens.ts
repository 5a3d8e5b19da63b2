import { ProfileScreen } from '@/features/profile/screen/ProfileScreen';

export const orgsScreens = {
  AddBusinessProfileScreen: null,
  OrgBusinessInfoSetupScreen: null,
  ConvertedOrgProfileSetupScreen: null,
  LinksSetupScreen: null,
  LogoSetupScreen: null,
  MyOrgScreen: () => ProfileScreen,
};
