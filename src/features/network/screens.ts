export const networkScreens = {
  InviteScreen: null,
  InviteTeamScreen: null,
  ConnectionFinderScreen: null,
  ConnectionRequestsScreen: null,
};
