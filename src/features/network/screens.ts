import { ConnectionFinderScreen } from './contacts/ConnectionFinderScreen';
import { InviteScreen } from './invites/InviteScreen';
import { InviteTeamScreen } from './invites/InviteTeamScreen';
import { ConnectionRequestsScreen } from './requests/ConnectionRequestsScreen';

export const networkScreens = {
  InviteScreen: () => InviteScreen,
  InviteTeamScreen: () => InviteTeamScreen,
  ConnectionFinderScreen: () => ConnectionFinderScreen,
  ConnectionRequestsScreen: () => ConnectionRequestsScreen,
};
