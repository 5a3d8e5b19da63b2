import { GetPublishedScreen } from './screen/GetPublishedScreen';

export const callsScreens = {
  GetPublishedScreen: () => GetPublishedScreen,
  CallForWorkScreen: {
    title: 'Call for work',
    promise: 'What the magazine looks for, until when, and how to submit.',
  },
};
