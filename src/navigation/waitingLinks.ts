import { useEffect } from 'react';

let underWayCount = 0;
const listeners = new Set<() => void>();

/** Whether something is under way that a link from outside must not take the member out of. */
export const mustLinksWait = () => underWayCount > 0;

/**
 * Lets links from outside the app, and pressed notifications, wait for as long as something is under way that the member would
 * lose by leaving. The last of them opens afterwards.
 */
export function useLinksWait(isUnderWay = true) {
  useEffect(() => {
    if (!isUnderWay) return undefined;
    underWayCount += 1;
    return () => {
      underWayCount -= 1;
      // The end of it may bring other screens, which are to be there first, or the next step.
      setTimeout(() => {
        if (!mustLinksWait()) listeners.forEach((tell) => tell());
      });
    };
  }, [isUnderWay]);
}

const followers = new Set<(path: string) => void>();

/** Opens one of the app's own pages as a link to it would: also after what is under way. */
export const followLink = (path: string) => followers.forEach((follow) => follow(path));

export function onFollowedLink(follower: (path: string) => void): () => void {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** Tells when links may open again; gives the end of the subscription. */
export function onLinksFree(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
