import { supportRequests } from '../requests/supportRequests';
import { plainJson, record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Handler, Routes } from '../server/router';
import { accounts, hasAccount } from '../session/accounts';
import { connect, disconnect, type Provider, readIdentity } from '../session/identities';
import { getToken } from '../session/loginRoutes';
import { mailedTokens, sendLink } from '../session/mails';
import { speakFor } from '../session/speaker';
import { createSitePage } from '../site/createSitePage';
import { escapeHtml } from '../site/escapeHtml';
import { getFinishedSubmissions } from '../submissions/submissions';
import { linkInstagram } from './changeMember';
import { collaborators } from './collaborators';
import { createDupeReport } from './dupeReport';
import { type Member, members } from './members';
import { getMember, getOwnMember } from './profileRights';
import { secondProfiles } from './secondProfiles';
import { getPublicWorks, showProfile } from './showProfile';

/** Whose a profile is: second profiles, the proofs for them, and joining them into one. */
export const ownershipRoutes: Routes = {
  'GET /v2/profiles/:slug/search-duplicates': (call) => {
    const { profile: member, right } = speakFor(call, getMember(call));
    const found = call.db.get(secondProfiles).of(member);
    return records(
      'profileDupe',
      found.map(({ other, score, reasons, mustStay }) => ({
        ...createDupeReport(call.db, member, other),
        profile: showProfile(call, other),
        // Members have to show whose the other profile is; staff judge for themselves.
        ...(right !== 'staff' && {
          confidenceScore: score,
          reasonsCantBeMerged: reasons,
          mustBeDestinationToMerge: mustStay,
        }),
        loginMethods: {
          facebook: !!other.account.facebookAuthorized,
          apple: !!other.account.appleAuthorized,
          google: !!other.account.googleAuthorized,
        },
        publicWorkCount: getPublicWorks(call, other).length,
        collabCount: call.db.get(collaborators).of(other.id).size,
        finishedSubmissionCount: getFinishedSubmissions(call.db, other.id).length,
      })),
    );
  },

  'POST /v2/profiles/:slug/request-merge': (call) => {
    const other = getMember(call);
    if (other.profile.securityLevel > 0)
      throw new Refusal('userError', 'Somebody has claimed this profile already.');
    return record('mergeResult', merge(call, other));
  },
  'POST /v2/request-profile-multi-merge': (call) => {
    const results = call.bodyTexts('slugs').flatMap((slug) => {
      const other = call.db.get(members).bySlug(slug);
      return other && other !== call.member ? merge(call, other) : [];
    });
    return records('mergeResult', results);
  },

  'POST /v2/profiles/:slug/send-ownership-verification-email': (call) => {
    const { email } = getDupe(call, getMember(call)).account;
    if (!email) throw new Refusal('userError', 'This profile has no email address.');
    sendLink(call, {
      purpose: 'ownership',
      email,
      inviteToken: null,
      memberId: call.member.id,
      page: `${call.param('slug')}/verify-ownership`,
      subject: 'Is this profile yours?',
      body: `${call.member.profile.fullName} would like to merge this profile into theirs. If that is you, follow this link.`,
    });
    return record('verificationEmail', { email: email.replace(/^(.).*@/, '$1•••@') });
  },
  'POST /v2/profiles/:slug/verify-ownership-email': (call) => {
    const token = call.bodyText('token');
    const { email, memberId } = getToken(call, token, 'ownership');
    const other = getMember(call);
    const member = call.db.get(members).byId(memberId ?? 0);
    if (!member || other.account.email !== email)
      throw new Refusal('userError', 'This link is for another profile.', 'invalidToken');
    call.db.get(mailedTokens).delete(token ?? '');
    call.db.get(secondProfiles).prove(member, other);
  },
  'POST /v2/linked-account-login': (call) => {
    const { member } = call;
    const other = call.db.get(members).bySlug(call.bodyText('loginSlug') ?? '');
    const dupe = call.db
      .get(secondProfiles)
      .of(member)
      .find((one) => one.other === other);
    if (!dupe || dupe.reasons.length > 0 || !hasAccount(dupe.other))
      throw new Refusal('unauthorized', 'You can’t log in to this account.');
    call.db.get(secondProfiles).prove(dupe.other, member); // there, the first one is the other
    call.login.switchTo(dupe.other);
  },
  'GET /v2/profiles/:slug/emails': (call) =>
    records(
      'profileEmail',
      getOwnMember(call).admin.emails.map(({ email, isDefault }) => ({ email, isDefault })),
    ),

  'POST /v2/profiles/:slug/link-google': link('google', 'authCode'),
  'POST /v2/profiles/:slug/link-apple': link('apple', 'identityToken'),
  'POST /v2/profiles/:slug/link-facebook': link('facebook', 'token'),
  'POST /v2/profiles/:slug/unlink-google': (call) => disconnect(getOwnMember(call), 'google'),
  'POST /v2/profiles/:slug/unlink-apple': (call) => disconnect(getOwnMember(call), 'apple'),
  'POST /v2/profiles/:slug/unlink-facebook': (call) => disconnect(getOwnMember(call), 'facebook'),
  'POST /v2/profiles/:slug/verify-instagram': (call) => {
    const member = getConnecting(call);
    if (call.bodyText('authCode') === TAKEN_CODE) refuseTaken();
    linkInstagram(member, true);
    proveOwnership(call, member, null); // nobody logs in with it
  },
  'POST /v2/profiles/:slug/unverify-instagram': (call) => linkInstagram(getOwnMember(call), false),

  'GET /oauth/authorize': showInstagramLogin,
  'POST /app-api/start-verification': ({ request }) =>
    plainJson({ url: `https://identity.example/${Date.now()}?from=${encodeURIComponent(request.origin)}` }),
};

function merge(call: Call, other: Member) {
  const { db, member } = call;
  const isClear = db.get(secondProfiles).isClear(member, other);
  const requestSource = call.bodyText('source') ?? 'unclaimed profile';
  if (isClear) db.get(secondProfiles).join(other, member);
  else db.get(supportRequests).askForMerge({ profileId: other.id, requesterId: member.id, requestSource });
  return { profileId: other.id, status: isClear ? 'merged' : 'requested' };
}

function getDupe(call: Call, other: Member): Member {
  const known = call.db.get(secondProfiles).of(call.member);
  if (!known.some((one) => one.other === other))
    throw new Refusal('unauthorized', 'This profile can’t be yours.');
  return other;
}

/** Opens an Instagram account that another profile holds already. */
const TAKEN_CODE = 'taken-code';

/** The member logs in with an account elsewhere from now on. `codeField` holds what its company gave the app. */
function link(provider: Provider, codeField: string): Handler {
  return (call) => {
    const member = getConnecting(call);
    const identity = readIdentity(provider, call.bodyText(codeField), member.account.email);
    const owner = call.db.get(accounts).byIdentity(identity);
    proveOwnership(call, member, owner);
    if (owner && owner !== member) refuseTaken();
    connect(member, identity);
  };
}

/** Whoever signs in elsewhere does so as themselves: our staff would open the member's profile with their own account. */
function getConnecting(call: Call): Member {
  const { profile, right } = speakFor(call, getMember(call));
  if (right === 'staff') throw new Refusal('unauthorized', 'You can’t connect accounts for others.');
  return profile;
}

/** Whose account elsewhere opens another profile owns it; for one that nobody logs in to, any shows who they are. */
function proveOwnership(call: Call, member: Member, opened: Member | null) {
  const known = call.db.get(secondProfiles);
  for (const slug of call.bodyTexts('profileSlugsToLink')) {
    const other = call.db.get(members).bySlug(slug);
    if (other && (other === opened || other.profile.securityLevel === 0)) known.prove(member, other);
  }
}

function refuseTaken(): never {
  throw new Refusal('userError', 'This account belongs to another profile.', 'appLinkProfileMismatch');
}

/** Stands in for the login of the other company, which leads back to the app with a code. */
function showInstagramLogin(call: Call) {
  const state = call.text('state') ?? '';
  const leadBack = (answer: Readonly<Record<string, string>>) => {
    const back = new URL(call.text('redirect_uri') ?? '/', call.request.origin);
    back.search = new URLSearchParams({ ...answer, state }).toString();
    return back.href;
  };
  const links = [
    ['Log in', leadBack({ code: 'instagram-code' })],
    ['Log in with an account that is taken', leadBack({ code: TAKEN_CODE })],
    ['Refuse', leadBack({ error: 'access_denied' })],
    ['Go to another site', 'https://instagram.example/'],
  ] as const;
  const choices = links.map(([label, href]) => `<a href="${escapeHtml(href)}">${label}</a>`);
  const body = `<p>This page stands in for Instagram’s own.</p><nav>${choices.join('')}</nav>`;
  return createSitePage({ title: 'Instagram', body });
}
