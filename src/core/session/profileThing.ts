/** Names all that is told of a profile, for its changes: also its side for staff, and what belongs to its page. */
export const getProfileThing = (slug: string) => `profile/${slug}`;

/** The digitals of a model among them, which others also show by themselves. */
export const getDigitalsThing = (slug: string) => `${getProfileThing(slug)}/digitals`;

/** All teams of organisations: the service tells who is in one by an id that says nothing of the profile. */
export const TEAMS = 'team';
