import { JobContractListScreen } from './applicants/JobContractListScreen';
import { JobContractDetailScreen } from './detail/JobContractDetailScreen';

export const jobContractsScreens = {
  JobContractDetailScreen: () => JobContractDetailScreen,
  JobContractListScreen: () => JobContractListScreen,
};
