import { ProfileScreen } from './screen/ProfileScreen';

export const profileScreens = {
  ProfileScreen: () => ProfileScreen,
  MyProfileScreen: () => ProfileScreen,
  MyOrgScreen: () => ProfileScreen,
};
