import { WorkListScreen } from './list/WorkListScreen';
import { FeedScreen } from './screen/FeedScreen';

export const feedScreens = {
  FeedScreen: () => FeedScreen,
  WorkListScreen: () => WorkListScreen,
};
