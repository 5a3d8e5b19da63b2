import type { Profile, ProfileDetail, ProfileSummary } from '@/features/profile/profile';

import type { Db } from '../db';
import type { Call } from '../server/call';
import { works } from '../work/works';
import { blocks } from './blocks';
import { collaborators } from './collaborators';
import { digitals } from './digitals';
import { follows } from './follows';
import { type Member, members } from './members';
import { isConnected } from './profileRights';
import { reps } from './reps';

/** A profile as it stands in lists and credits, with how it relates to the viewer. */
export function showProfile(call: Call, member: Member): Profile {
  const shown = call.shownProfiles.get(member.id);
  if (shown) return shown;

  const { db, viewer } = call;
  const { profile, id } = member;
  const agencies = member.agencyIds.flatMap((agencyId) => db.get(members).byId(agencyId)?.profile ?? []);
  const record: Profile = {
    ...profile,
    ...(agencies.length > 0 && { agencies }),
    ...(member.admin.locked && { locked: true }),
    ...(member.admin.deletedDate && { deletedDate: member.admin.deletedDate }),
    ...(viewer && {
      followed: db.get(follows).by(viewer.id).has(id),
      followedBack: db.get(follows).of(viewer.id).has(id),
      collabed: db.get(collaborators).has(viewer.id, id),
      blockStatus: db.get(blocks).status(viewer.id, id),
    }),
  };
  call.shownProfiles.set(id, record);
  return record;
}

/** The full record, as a profile's own page reads it. */
export function showFullProfile(call: Call, member: Member): Profile {
  return {
    ...showProfile(call, member),
    detail: { ...showDetail(call, member), connected: isConnected(call, member) },
    summary: summarise(call.db, member),
    ...(member.social && { social: member.social }),
  };
}

export function showDetail(call: Call, member: Member): ProfileDetail {
  const { db } = call;
  const at = (id: number) => db.get(members).byId(id);
  return {
    ...member.detail,
    publicWorkCount: db.get(works).creditedTo(member.id).filter(isPublic).length,
    digitals: db.get(digitals).of(member.id),
    managedReps: db
      .get(reps)
      .by(member.id)
      .flatMap(({ organisationId, ...rep }) => {
        const managed = at(organisationId);
        return managed ? [{ ...rep, managedProfile: showProfile(call, managed) }] : [];
      }),
    reps: db
      .get(reps)
      .of(member.id)
      .flatMap(({ memberId, ...rep }) => {
        const person = at(memberId);
        return person ? [{ ...rep, repProfile: showProfile(call, person) }] : [];
      }),
  };
}

const isPublic = (work: { isPrivate: boolean; deletedDate: number | null }) =>
  !work.isPrivate && !work.deletedDate;

function summarise(db: Db, { id }: Member): ProfileSummary {
  return {
    followerCount: db.get(follows).of(id).size,
    connectionCount: db.get(follows).connections(id).length,
    collabCount: db.get(collaborators).of(id).size,
    loveCount: db
      .get(works)
      .creditedTo(id)
      .filter(isPublic)
      .reduce((sum, { lovedBy }) => sum + lovedBy.size, 0),
  };
}
