import { ProfileScreen } from '@/features/profile/screen/ProfileScreen';

export const orgsScreens = {
  AddBusinessProfileScreen: {
    title: 'Business profile',
    promise: 'A page for your agency, brand or magazine.',
  },
  OrgBusinessInfoSetupScreen: {
    title: 'Business information',
    promise: 'The name, the address and what you do.',
  },
  ConvertedOrgProfileSetupScreen: {
    title: 'Your new profile',
    promise: 'Your business has its page. Now to yours.',
  },
  LinksSetupScreen: { title: 'Links', promise: 'Where else people can find you.' },
  LogoSetupScreen: { title: 'Logo', promise: 'The sign by which people know you.' },
  MyOrgScreen: () => ProfileScreen,
};
