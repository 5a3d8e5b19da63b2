import { forStaff } from '../administration/staffRoute';
import type { Db } from '../db';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { mails } from '../session/mails';
import { changeAccount, linkInstagram } from './changeMember';
import { members } from './members';
import { requireStaff } from './profileRights';
import { review } from './review';
import { secondProfiles } from './secondProfiles';
import { showFullProfile, showProfile } from './showProfile';

interface AdminNote {
  readonly id: number;
  note: string;
  readonly profileId: number;
  readonly authorId: number;
  readonly dateCreated: number;
  dateUpdated: number;
}

const adminNotes = (_db: Db): AdminNote[] => [];

/** What staff may do with profiles; everybody else is refused. */
export const staffProfileRoutes: Routes = {
  'GET /v2/admin/profiles/:slug': forStaff((call, member) =>
    record('profile', showFullProfile(call, member)),
  ),
  'POST /v2/admin/profiles/:slug/approve': forStaff((call, member) => review(call, member, 30)),
  'POST /v2/admin/profiles/:slug/reject': forStaff((call, member) => {
    review(call, member, 15);
    const [to, body] = [member.account.email, call.bodyText('reason')];
    if (call.body.sendEmail !== true || !to || !body) return;
    const link = `${call.request.origin}/${member.profile.slug}`;
    const subject = 'Your Pelgra profile';
    call.db.get(mails).unshift({ to, subject, body, link, dateSent: Date.now() });
  }),
  'POST /v2/admin/profiles/:slug/verify-instagram': forStaff((_, member) => linkInstagram(member, true)),
  'POST /v2/profiles/:slug/set-identity-verified-status': forStaff((call, member) =>
    changeAccount(member, { identityVerified: call.body.identityVerified === true }),
  ),
  'GET /v2/admin/profiles/:slug/claimed-profiles': forStaff((call, member) => {
    const claimed = call.db.get(secondProfiles).joinedTo(member);
    return records(
      'profile',
      claimed.map((one) => ({ ...showProfile(call, one), admin: one.admin })),
    );
  }),

  'GET /v2/admin/profile-admin-notes/profile/:slug': forStaff((call, member) => showNotes(call, member.id)),
  'POST /v2/admin/profile-admin-notes': (call) => {
    requireStaff(call);
    const member = call.db.get(members).bySlug(call.bodyText('profileSlug') ?? '');
    if (!member) throw new Refusal('notFound', 'Profile not found');
    const now = Date.now();
    const all = call.db.get(adminNotes);
    const note = call.bodyText('note') ?? '';
    const id = (all.at(-1)?.id ?? 0) + 1;
    all.push({
      id,
      note,
      profileId: member.id,
      authorId: call.member.id,
      dateCreated: now,
      dateUpdated: now,
    });
    return showNotes(call, member.id);
  },
  'POST /v2/admin/profile-admin-notes/update/:id': (call) => {
    const note = getNote(call);
    note.note = call.bodyText('note') ?? note.note;
    note.dateUpdated = Date.now();
    return showNotes(call, note.profileId);
  },
  'DELETE /v2/admin/profile-admin-notes/delete/:id': (call) => {
    const all = call.db.get(adminNotes);
    all.splice(all.indexOf(getNote(call)), 1);
  },
};

function getNote(call: Call): AdminNote {
  requireStaff(call);
  const note = call.db.get(adminNotes).find(({ id }) => id === Number(call.param('id')));
  if (!note) throw new Refusal('notFound', 'This note is no longer here.');
  return note;
}

function showNotes(call: Call, profileId: number) {
  const notes = call.db.get(adminNotes).filter((note) => note.profileId === profileId);
  const list = notes.map(({ authorId, ...note }) => {
    const author = call.db.get(members).byId(authorId)?.profile;
    return { ...note, createdByProfile: { id: authorId, fullName: author?.fullName } };
  });
  return records('profileAdminNote', list);
}
