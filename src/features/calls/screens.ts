import { CallForWorkScreen } from './page/CallForWorkScreen';
import { GetPublishedScreen } from './screen/GetPublishedScreen';

export const callsScreens = {
  GetPublishedScreen: () => GetPublishedScreen,
  CallForWorkScreen: () => CallForWorkScreen,
};
