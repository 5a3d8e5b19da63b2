import { JobBoardScreen } from './board/JobBoardScreen';
import { JobPostDetailScreen } from './detail/JobPostDetailScreen';

export const jobsScreens = {
  JobBoardScreen: () => JobBoardScreen,
  JobPostDetailScreen: () => JobPostDetailScreen,
};
