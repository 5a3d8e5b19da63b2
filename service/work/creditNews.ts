import type { Db } from '../db';
import { notify } from '../notifications/notify';
import { type Member, members } from '../profile/members';
import type { StoredCredit, StoredWork } from './works';

/** Tells who posted a photo whom others credited on it, or would like to see credited. */
export function tellOwnerOfCredit(
  db: Db,
  { id, slug, uploaderProfileId }: StoredWork,
  { profileId, status }: StoredCredit,
  by: Member,
) {
  const credited = db.get(members).byId(profileId);
  if (!credited || by.id === uploaderProfileId) return;
  const isWish = status === 'suggested';
  notify(db, db.get(members).byId(uploaderProfileId), {
    type: isWish ? 'suggested_credit' : 'upload',
    from: credited,
    text: isWish ? 'was suggested as a credit on your photo.' : 'was credited on your photo.',
    path: isWish ? `/works/${slug}/edit` : `/works/${slug}`,
    workId: id,
  });
}
