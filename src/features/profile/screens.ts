export const profileScreens = {
  ProfileScreen: null,
  MyProfileScreen: null,
};
