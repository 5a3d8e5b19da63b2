import type { Db } from '../db';
import { members } from '../profile/members';
import type { PictureId } from './pictureIds';
import type { PictureOrder } from './pictureOrder';
import { COVER_SIZE, DIGITAL_SIZE, getPrint } from './prints';
import { fit, type Size } from './size';

/** Works keep their shape within the box; headshots, heroes and logos fill it. */
export function createOrder(db: Db, id: PictureId, box: Size | null): PictureOrder {
  const member = db.get(members).byId(id.number);
  const { width, height } = getSize(id, box);
  return {
    ...id,
    copy: id.kind === 'work' ? 0 : id.copy,
    width,
    height,
    ...(id.kind !== 'work' && { title: member?.profile.fullName, look: member?.look ?? undefined }),
  };
}

function getSize({ kind, number }: PictureId, box: Size | null): Size {
  if (kind === 'work') return fit(getPrint(number), box ?? getPrint(number));
  if (kind === 'cover') return fit(COVER_SIZE, box ?? COVER_SIZE);
  if (kind === 'digital') return fit(DIGITAL_SIZE, box ?? DIGITAL_SIZE);
  return box ?? { width: 800, height: 800 };
}
