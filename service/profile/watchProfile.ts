import type { Db } from '../db';
import type { Call } from '../server/call';
import type { Member } from './members';
import { memberSettings } from './settings';

/** What this request changes of the profile from now on is written down when it ends. */
export function watchProfile(call: Call, member: Member) {
  if (call.request.method === 'GET' || call.watchedProfiles.has(member)) return;
  call.watchedProfiles.set(member, { editorId: call.member.id, before: describeProfile(call.db, member) });
}

/** When something was done stands beside the change, and a city has a name. */
const UNTOLD = /^(date|id$|city$|emails$|oldSlug|signupInvite)|(Date|Id)$/;

/** A profile and its settings, each value under a name of its own. */
export function describeProfile(db: Db, member: Member): Readonly<Record<string, unknown>> {
  const { contact, measurements, hiringPreferences, ...detail } = member.detail;
  const { email: accountEmail, orgSettings, ...account } = member.account;
  const parts = [contact, measurements, hiringPreferences, orgSettings, detail, account, member.admin];
  const all = Object.assign({ accountEmail }, ...parts, db.get(memberSettings).of(member), member.profile);
  return Object.fromEntries(Object.entries<unknown>(all).filter(([name]) => !UNTOLD.test(name)));
}
