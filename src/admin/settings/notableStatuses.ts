/** How far a member is on the way to being one of the notable. */
export const notableStatuses = ['notEligible', 'eligible', 'readyForReview', 'approved', 'rejected'] as const;
