import { WorkDetailScreen } from './detail/WorkDetailScreen';

export const workScreens = {
  WorkDetailScreen: () => WorkDetailScreen,
};
