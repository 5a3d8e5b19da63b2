import { CallForWorkScreen } from './call/CallForWorkScreen';
import { GetPublishedScreen } from './GetPublishedScreen';

export const getPublishedScreens = {
  GetPublishedScreen: () => GetPublishedScreen,
  CallForWorkScreen: () => CallForWorkScreen,
};
