import { AddBusinessProfileScreen } from '@/features/orgs/add-business/AddBusinessProfileScreen';
import { LinksSetupScreen } from '@/features/orgs/setup/LinksSetupScreen';
import { LogoSetupScreen } from '@/features/orgs/setup/LogoSetupScreen';
import { OrgBusinessInfoSetupScreen } from '@/features/orgs/setup/OrgBusinessInfoSetupScreen';
import { ProfileScreen } from '@/features/profile/screen/ProfileScreen';

export const orgsScreens = {
  AddBusinessProfileScreen: () => AddBusinessProfileScreen,
  OrgBusinessInfoSetupScreen: () => OrgBusinessInfoSetupScreen,
  ConvertedOrgProfileSetupScreen: {
    title: 'Your new profile',
    promise: 'Your business has its page. Now to yours.',
  },
  LinksSetupScreen: () => LinksSetupScreen,
  LogoSetupScreen: () => LogoSetupScreen,
  MyOrgScreen: () => ProfileScreen,
};
