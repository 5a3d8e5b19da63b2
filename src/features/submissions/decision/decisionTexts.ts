export const decisionTexts = {
  addPhotosToProfileTextAccepted: 'Get discovered by top agencies, editors, and peers.',
  addPhotosToProfileTextReceived: '{{publisherName}} may review your past work to help make their decision.',
  addPhotosToYourPelgraProfile: 'Add Photos to Your Pelgra Profile',
  allOpportunities: 'All Opportunities',
  contactPelgraUnwantedUpsells: '<0>Contact Pelgra</0> if you receive any unwanted upsell offers',
  findAnotherPublisher: 'Find Another Publisher',
  improveYourChances: 'Improve Your Chances',
  recommendedAction: 'Recommended Action',
  rejectionInfoText:
    'Rejection is part of the industry. 50% of Pelgra submitters have gotten at least one rejection from a publisher.',
  youHaveOptedOutOfUpsells: 'You have opted out of upsells for this submission',
} as const;
