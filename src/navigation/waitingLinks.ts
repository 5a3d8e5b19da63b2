import { useEffect } from 'react';

import { createListeners } from '@/core/createListeners';

let underWayCount = 0;
const freeLinks = createListeners();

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
        if (!mustLinksWait()) freeLinks.tell();
      });
    };
  }, [isUnderWay]);
}

const followedLinks = createListeners<[path: string]>();

/** Opens one of the app's own pages as a link to it would: also after what is under way. */
export const followLink = followedLinks.tell;
export const onFollowedLink = followedLinks.subscribe;

/** Tells when links may open again; gives the end of the subscription. */
export const onLinksFree = freeLinks.subscribe;
