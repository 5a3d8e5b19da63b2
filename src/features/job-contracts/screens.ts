import { JobContractDetailScreen } from './detail/JobContractDetailScreen';

export const jobContractsScreens = {
  JobContractDetailScreen: () => JobContractDetailScreen,
  JobContractListScreen: { title: 'Applicants', promise: 'Everyone who applied for your job.' },
};
