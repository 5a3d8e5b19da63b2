import type { Profile, ProfileAccount, ProfileDetail } from '@/domain/profile/profile';

import type { Member } from './members';

export function changeProfile(member: Member, changes: Partial<Profile>) {
  member.profile = { ...member.profile, ...withoutGaps(changes) };
}

export function changeDetail(member: Member, changes: ProfileDetail) {
  member.detail = { ...member.detail, ...withoutGaps(changes) };
}

export function changeAccount(member: Member, changes: Partial<ProfileAccount>) {
  member.account = { ...member.account, ...withoutGaps(changes) };
}

/** Whoever holds the account there, it shows on the profile. */
export function linkInstagram(member: Member, isLinked: boolean) {
  changeAccount(member, { instagramAuthorized: isLinked });
  changeDetail(member, { contact: { ...member.detail.contact, instagramVerified: isLinked } });
}

/** A field that was not sent changes nothing. */
function withoutGaps<T extends object>(changes: T): Partial<T> {
  return Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)) as Partial<T>;
}
