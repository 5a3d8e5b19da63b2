/** Names all that is told of a profile, for its changes: also its side for staff, and what belongs to its page. */
export const getProfileThing = (slug: string) => `profile/${slug}`;
