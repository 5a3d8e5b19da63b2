import { ConnectionRequestsScreen } from './requests/ConnectionRequestsScreen';

export const networkScreens = {
  InviteScreen: { title: 'Invite friends', promise: 'Bring the people you work with.' },
  InviteTeamScreen: {
    title: 'Invite your team',
    promise: 'Let your colleagues look after your profile with you.',
  },
  ConnectionFinderScreen: {
    title: 'Find people you know',
    promise: 'See who of your contacts is here already.',
  },
  ConnectionRequestsScreen: () => ConnectionRequestsScreen,
};
