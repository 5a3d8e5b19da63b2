import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { members } from './members';
import { changeAccount, changeDetail } from './profileEditRoutes';
import { getOwnMember } from './profileRights';
import { reps } from './reps';
import { showProfile } from './showProfile';

/** Accounts behind profiles: who owns them, who speaks for them, what they are linked to. */
export const accountRoutes: Routes = {
  'GET /v2/profiles/:slug/linked-accounts': (call) => showOwned(call, getOwnMember(call).id),
  'GET /v2/account-owner/:id/owned-profiles': (call) => showOwned(call, Number(call.param('id'))),
  'POST /v2/account-owner/:id/update': (call) => {
    const owner = call.db.get(members).byId(Number(call.param('id')));
    if (!owner || owner.id !== call.member.id)
      throw new Refusal('unauthorized', 'This account is somebody else’s.');
    changeAccount(owner, { orgSettings: { ...(owner.account.orgSettings as object), ...call.body } });
  },
  'POST /v2/profiles/:slug/rep-org-settings': (call) => {
    const member = getOwnMember(call);
    changeAccount(member, { orgSettings: { ...(member.account.orgSettings as object), ...call.body } });
  },
  'POST /v2/profiles/:slug/unlink-ownership': (call) => {
    const { id } = getOwnMember(call);
    const { all } = call.db.get(reps);
    const index = all.findIndex((rep) => rep.organisationId === id && rep.memberId === call.member.id);
    if (index >= 0) all.splice(index, 1);
  },
  'POST /v2/reps/:id': (call) => {
    const rep = call.db.get(reps).all.find(({ id }) => id === Number(call.param('id')));
    if (!rep || !call.db.get(reps).isOwn(call.member.id, rep.organisationId)) {
      throw new Refusal('unauthorized', 'This team is somebody else’s.');
    }
    rep.title = call.bodyText('title') ?? rep.title;
    if (typeof call.body.displayPublicly === 'boolean') rep.displayPublicly = call.body.displayPublicly;
    if (typeof call.body.displayPosition === 'number') rep.displayPosition = call.body.displayPosition;
  },

  'POST /v2/profiles/:slug/verify-instagram': (call) => setInstagramVerified(call, true),
  'POST /v2/profiles/:slug/unverify-instagram': (call) => setInstagramVerified(call, false),

  'GET /v2/profiles/:slug/customer': (call) => {
    const { profileLevel } = getOwnMember(call).profile;
    const card = { defaultCardBrand: 'visa', defaultCardLast4: '4242' };
    return record('customerInfo', profileLevel === 'basic' ? null : card);
  },
};

function showOwned(call: Call, ownerId: number) {
  const owned = call.db
    .get(reps)
    .by(ownerId)
    .filter(({ isOwner }) => isOwner);
  const profiles = owned.flatMap(({ organisationId }) => call.db.get(members).byId(organisationId) ?? []);
  return records(
    'profile',
    profiles.map((member) => showProfile(call, member)),
  );
}

function setInstagramVerified(call: Call, verified: boolean) {
  const member = getOwnMember(call);
  changeDetail(member, { contact: { ...member.detail.contact, instagramVerified: verified } });
  changeAccount(member, { instagramAuthorized: verified });
}
