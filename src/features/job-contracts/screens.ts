export const jobContractsScreens = {
  JobContractDetailScreen: {
    title: 'Job contract',
    promise: 'The offer, its changes and what you agreed on.',
  },
  JobContractListScreen: { title: 'Applicants', promise: 'Everyone who applied for your job.' },
};
