import { PostJobScreen } from './wizard/PostJobScreen';

export const postJobScreens = {
  PostJobScreen: () => PostJobScreen,
};
