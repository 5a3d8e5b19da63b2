import { JobBoardScreen } from './board/JobBoardScreen';
import { MemberJobsScreen } from './board/MemberJobsScreen';
import { JobPostDetailScreen } from './detail/JobPostDetailScreen';

export const jobsScreens = {
  JobBoardScreen: () => JobBoardScreen,
  JobPostDetailScreen: () => JobPostDetailScreen,
  MemberJobsScreen: () => MemberJobsScreen,
};
