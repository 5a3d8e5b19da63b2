/** The member's logout, while there is a view that can run it; an answer "unauthenticated" calls it. */
export const sessionLogoutRef: { current: (() => unknown) | null } = { current: null };
