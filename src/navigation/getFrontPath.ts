import { navigationRef } from './navigationRefs';
import { getFullWebPathFromRoute } from './paths/webPaths';

/** The web path of the screen in front: for what lies over the screens, and leads back to where the member was. */
export function getFrontPath(): string {
  const front = navigationRef.current?.getCurrentRoute();
  return front ? getFullWebPathFromRoute({ routeName: front.name, params: front.params }) : '/';
}
