import { expect } from 'vitest';

import { blocks } from '../service/profile/blocks';
import { follows } from '../service/profile/follows';
import { members } from '../service/profile/members';
import { actAs, openApp, startService } from './app';

const VIEWER = 'mirelapetrosian';
/** Nobody who worked with the viewer: collaborators are always connected. */
const OTHER = 'saoirsekilbannon';

interface Relation {
  readonly member?: string;
  readonly isFollowed?: boolean;
  readonly isFollowing?: boolean;
  readonly blocker?: string;
}

/** The page of a member to whom the viewer stands like this. */
async function openOther({ member = VIEWER, isFollowed, isFollowing, blocker }: Relation = {}) {
  const service = await startService({ member });
  const [viewer, other] = [member, OTHER].map((slug) => service.db.get(members).bySlug(slug)!.id) as [
    number,
    number,
  ];
  const known = service.db.get(follows);
  known.remove(viewer, other);
  known.remove(other, viewer);
  if (isFollowed) known.add(viewer, other);
  if (isFollowing) known.add(other, viewer);
  if (blocker) service.db.get(blocks).add(...(blocker === viewer ? [viewer, other] : [other, viewer]));
  return { service, app: await openApp(service, `/${OTHER}`) };
}
