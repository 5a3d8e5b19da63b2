import type { Db } from '../db';
import { notify } from '../notifications/notify';
import { invites } from '../session/invites';
import { collaborators } from './collaborators';
import { getConnections } from './connections';
import { type Member, members } from './members';
import { NAMELESS } from './people';
import { reps } from './reps';

const REJECTED = 15;
const APPROVED = 30;

/** Tells a member what our team decided about their profile, and the owner's friends of a business that came with it. */
export function tellOfReview(db: Db, member: Member, levelBefore: number) {
  const { securityLevel, slug } = member.profile;
  const team = db.get(members).bySlug('pelgra');
  if (!team || securityLevel === levelBefore || levelBefore >= APPROVED) return;
  const path = `/${slug}`;
  if (securityLevel === REJECTED)
    notify(db, member, { type: 'profile_rejected', from: team, text: 'did not approve your profile.', path });
  if (securityLevel !== APPROVED) return;
  notify(db, member, { type: 'profile_approved', from: team, text: 'approved your profile.', path });
  if (member.profile.profileType === 'organization') tellOfBusiness(db, member);
}

function tellOfBusiness(db: Db, { id, profile }: Member) {
  const rep = db
    .get(reps)
    .of(id)
    .find(({ isOwner }) => isOwner);
  const owner = rep && db.get(members).byId(rep.memberId);
  if (!owner) return;
  const { slug, fullName } = profile;
  const about = { contentType: 'profile', contentId: id, contentData: { id, slug, fullName } };
  const text = `added a new business: ${fullName}`;
  for (const friend of getConnections(db, owner.id))
    notify(db, friend, { ...about, type: 'new_business', from: owner, text, path: `/${slug}` });
}

/** Who invited somebody, or made something with them, hears when they come; first they need a name. */
export function tellOfArrival(db: Db, member: Member) {
  if (member.profile.fullName === NAMELESS) return;
  const inviter = db.get(invites).byToken(member.account.signupInvite?.token ?? null)?.senderId;
  const ids = new Set([...(inviter ? [inviter] : []), ...db.get(collaborators).of(member.id).keys()]);
  const news = { type: 'people_you_may_know', from: member, path: `/${member.profile.slug}` } as const;
  for (const id of ids) notify(db, db.get(members).byId(id), { ...news, text: 'is now on Pelgra.' });
}
