export const jobsTexts = {
  // What stands on a card
  countryOnly: '{{country}} only',
  jobAsap: 'ASAP',
  jobFlexible: 'Flexible',
  jobOngoing: 'Ongoing',
  jobUrgent: 'Urgent',
  paidNegotiable: 'Paid · Negotiable',
  placeWithinMiles: '{{place}} ({{miles}} mile radius)',
  seeking: 'Seeking',
  unpaidJob: 'Unpaid',
  withinDays: 'Within {{days}} days',
  withinDaysShort: 'Within {{days}}d',
} as const;
