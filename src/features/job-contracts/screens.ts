export const jobContractsScreens = {
  JobContractDetailScreen: null,
  JobContractListScreen: null,
};
