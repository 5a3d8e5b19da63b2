import { experienceLevels, hiringFrequencies } from '@/domain/enums';
import type { Measurements } from '@/domain/measurements';
import type {
  HiringPreferences,
  PrivacyLevel,
  Profile,
  ProfileAccount,
  ProfileDetail,
} from '@/features/profile/profile';

import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Handler, Routes } from '../server/router';
import { type Member, members } from './members';
import { getMember, getOwnMember } from './profileRights';
import { memberSettings, type ServiceOffering } from './settings';
import { showFullProfile } from './showProfile';

/** Changes that a member makes to their own profile, or to one that they speak for. */
export const profileEditRoutes: Routes = {
  'POST /v2/profiles/:slug/basic-info': edit((member, call) => {
    const { fullName, defaultSpecialtyName, gender, bio, tagline, city, ctaButtonType } = call.body;
    if (typeof fullName === 'string' && !fullName.trim())
      throw new Refusal('userError', 'Please enter a name.');
    changeProfile(member, { fullName, defaultSpecialtyName, gender } as Partial<Profile>);
    changeDetail(member, { bio, tagline, ctaButtonType } as ProfileDetail);
    if (city !== undefined) moveTo(member, city);
  }),
  'POST /v2/profiles/:slug/update-name': edit((member, call) => {
    changeProfile(member, { fullName: call.bodyText('fullName') ?? undefined });
  }),
  'POST /v2/profiles/:slug/update-slug': edit((member, call) => {
    const slug = call.bodyText('newSlug')?.trim().toLowerCase() ?? '';
    const holder = call.db.get(members).bySlug(slug);
    if (!/^[a-z0-9][a-z0-9_.-]{2,}$/.test(slug))
      throw new Refusal('userError', 'This address can’t be used.');
    if (holder && holder !== member) throw new Refusal('userError', 'This address is already taken.');
    call.db.get(members).rename(member, slug);
  }),
  'POST /v2/profiles/:slug/update-default-specialty': edit((member, call) => {
    changeProfile(member, { defaultSpecialtyName: call.bodyText('specialtyName') ?? undefined });
  }),
  'POST /v2/profiles/:slug/update-location': edit((member, call) => moveTo(member, call.body.city)),
  'POST /v2/profiles/:slug/experience-level': edit((member, call) => {
    const level = experienceLevels.find((one) => one === call.bodyText('experienceLevel'));
    changeDetail(member, { experienceLevel: level ?? null });
  }),
  'POST /v2/profiles/:slug/business-name': edit((member, call) => {
    changeProfile(member, { businessName: call.bodyText('businessName') });
  }),
  'POST /v2/profiles/:slug/contact-name': edit((member, call) => {
    changeProfile(member, { contactName: call.bodyText('contactName') });
  }),
  'POST /v2/profiles/:slug/contact-info': edit((member, call) => {
    changeDetail(member, { contact: { ...member.detail.contact, ...call.body } });
    if ('instagram' in call.body) changeProfile(member, { instagramUrl: call.bodyText('instagram') });
  }),
  'POST /v2/profiles/:slug/privacy-level': edit((member, call) => {
    changeProfile(member, { privacyLevel: (call.bodyText('privacyLevel') ?? 'public') as PrivacyLevel });
  }),
  'POST /v2/profiles/:slug/allow-search-engines': edit((member, call) => {
    changeDetail(member, { allowSearchEngines: call.body.allowSearchEngines === true });
  }),
  'POST /v2/profiles/:slug/over18': edit((member, call) => {
    changeAccount(member, { over18: call.body.over18 === true });
  }),
  'POST /v2/profiles/:slug/measurements': edit((member, call) => {
    changeDetail(member, {
      measurements: { ...call.body, dateUpdated: Date.now() } as unknown as Measurements,
    });
  }),
  'POST /v2/profiles/:slug/measurements-last-checkup-date': edit((member) => {
    const { measurements } = member.detail;
    if (measurements)
      changeDetail(member, { measurements: { ...measurements, dateLastCheckup: Date.now() } });
  }),
  'POST /v2/profiles/:slug/default-email': edit((member, call) => {
    const email = call.bodyText('email') ?? '';
    if (!email.includes('@')) throw new Refusal('userError', 'This is no e-mail address.');
    changeAccount(member, { email });
  }),
  'POST /v2/profiles/:slug/email-settings': edit((member, call) => {
    const settings = {
      ...(member.account.emailSettings as object),
      [String(call.body.intervalId)]: call.body.interval,
    };
    changeAccount(member, { emailSettings: settings });
  }),
  'POST /v2/profiles/:slug/password': edit((_, call) => {
    if ((call.bodyText('newPassword') ?? '').length < 6)
      throw new Refusal('userError', 'This password is too short.');
  }),
  'POST /v2/profiles/:slug/submit-for-review': edit((member) => {
    if (member.profile.securityLevel < 20) changeProfile(member, { securityLevel: 20 });
  }),
  'POST /v2/remove-profile-headshot': (call) => {
    const member = call.db.get(members).byId(Number(call.body.profileId));
    if (!member) throw new Refusal('notFound', 'Profile not found');
    if (member.id !== call.member.id) throw new Refusal('unauthorized', 'This profile is somebody else’s.');
    changeProfile(member, { headshotUuid: null });
  },

  'GET /v2/profiles/:slug/goals': (call) =>
    records('profileGoal', call.db.get(memberSettings).of(getOwnMember(call)).goals),
  'POST /v2/profiles/:slug/goals': edit((member, call) => {
    const { names } = call.body;
    call.db.get(memberSettings).of(member).goals = Array.isArray(names) ? names.map(String) : [];
  }),
  'GET /v2/profiles/:slug/hiring-preferences': (call) =>
    record('hiringPreferences', call.db.get(memberSettings).of(getOwnMember(call)).hiringPreferences),
  'POST /v2/profiles/:slug/update-hiring-preferences': (call) => {
    const member = getOwnMember(call);
    const { creativeTypes } = call.body;
    const hiringPreferences: HiringPreferences = {
      hiringFrequency: hiringFrequencies.find((one) => one === call.body.hiringFrequency) ?? null,
      creativeTypes: Array.isArray(creativeTypes) ? creativeTypes.map(String) : [],
      typicalBudget: Number(call.body.typicalBudget) || null,
      currencyCode: call.bodyText('currencyCode'),
      nextProjectTimeframe: call.bodyText(
        'nextProjectTimeframe',
      ) as HiringPreferences['nextProjectTimeframe'],
    };
    call.db.get(memberSettings).of(member).hiringPreferences = hiringPreferences;
    changeDetail(member, { hiringPreferences });
    return record('hiringPreferences', hiringPreferences);
  },
  'GET /v2/profiles/:slug/service-offerings': (call) =>
    records('profileServiceOffering', call.db.get(memberSettings).of(getMember(call)).offerings),
  'POST /v2/profiles/:slug/service-offering-preferences': edit((member, call) => {
    const { paidProjects, unpaidCollaborations } = call.body;
    changeDetail(member, {
      paidProjects: paidProjects === true,
      unpaidCollaborations: unpaidCollaborations === true,
    });
  }),
  'POST /v2/profiles/:slug/update-service-offering': edit((member, call) => {
    const settings = call.db.get(memberSettings).of(member);
    const offering = call.body as unknown as ServiceOffering;
    settings.offerings = [...settings.offerings.filter(({ isPaid }) => isPaid !== offering.isPaid), offering];
  }),
};

/** Checks that the viewer may, makes the change, and answers the profile as it is then. */
function edit(change: (member: Member, call: Call) => void): Handler {
  return (call) => {
    const member = getOwnMember(call);
    change(member, call);
    call.shownProfiles.clear();
    return record('profile', showFullProfile(call, member));
  };
}

export function changeProfile(member: Member, changes: Partial<Profile>) {
  member.profile = { ...member.profile, ...withoutGaps(changes) };
}

export function changeDetail(member: Member, changes: ProfileDetail) {
  member.detail = { ...member.detail, ...withoutGaps(changes) };
}

export function changeAccount(member: Member, changes: Partial<ProfileAccount>) {
  member.account = { ...member.account, ...changes };
}

/** A field that was not sent changes nothing. */
function withoutGaps<T extends object>(changes: T): Partial<T> {
  return Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)) as Partial<T>;
}

function moveTo(member: Member, city: unknown) {
  const chosen = city as ProfileDetail['city'];
  changeProfile(member, { cityName: chosen?.displayName ?? null });
  changeDetail(member, { city: chosen ?? null });
}
