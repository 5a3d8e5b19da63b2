import { AdminMergeProfileScreen } from '../merge/AdminMergeProfileScreen';

export const adminProfileScreens = { AdminMergeProfileScreen: () => AdminMergeProfileScreen };
