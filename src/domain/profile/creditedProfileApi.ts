import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import { changeStored } from '@/core/requests/changeStored';
import { getChanges } from '@/core/requests/getChanges';
import { makeOnce } from '@/core/requests/makeOnce';
import { getProfileThing } from '@/core/session/profileThing';
import { normalizeInstagram } from '@/domain/links/contactLinks';

import { changeRosterEntry, removeCreativeFromAgency } from './agencyRosterApi';
import type { Profile } from './profile';
import { fetchProfileDetail } from './profileApi';
import { createProfileSearchQuery, fetchProfileNameSearch } from './profileSearchApi';

/** Makes a profile for somebody who is not a member yet. */
export async function createUnclaimedProfile(
  apiClient: ApiClient,
  newProfile: {
    readonly fullName: string;
    readonly instagramUrl?: string | null;
    readonly defaultSpecialtyName: string;
    /** On whose behalf it is made. */
    readonly addedForProfileId?: number;
    readonly agencies?: readonly Profile[] | null;
  },
): Promise<Profile> {
  const profile = await makeProfileOnce(apiClient, newProfile, async () => {
    const answer = await apiClient.post('/v2/unclaimed-profiles', newProfile);
    const made = extractRecord<Profile>(answer, 'profile');
    if (!made) throw new InvariantError('missing profile after unclaimed create');
    return made;
  });
  return withAgencies(apiClient, { profile, slug: profile.slug, agencies: newProfile.agencies });
}

export function createUnclaimedOrg(apiClient: ApiClient, newOrg: Named): Promise<Profile> {
  return makeProfileOnce(apiClient, newOrg, async () => {
    const answer = await apiClient.post('/v2/organizations/create-unclaimed', newOrg);
    const org = extractRecord<Profile>(answer, 'profile');
    if (!org) throw new InvariantError('missing org after unclaimed create');
    return org;
  });
}

interface Named {
  readonly fullName: string;
  readonly defaultSpecialtyName: string;
  readonly instagramUrl?: string | null;
}

/** By all that is known of them: whoever is added again so soon is the same one, whose credit or place failed. */
const lastMade = new Map<string, { readonly profile: Profile; readonly time: number }>();
const SOON_MS = 10 * 60_000;

/** For who has their credit or place by now, or another name: whoever is added as they were is somebody else. */
export function forgetMade(slug: string): void {
  for (const [thing, { profile }] of lastMade) if (profile.slug === slug) lastMade.delete(thing);
}

/** Never a second one because an answer got lost. */
async function makeProfileOnce(
  apiClient: ApiClient,
  { fullName, defaultSpecialtyName, instagramUrl }: Named,
  make: () => Promise<Profile>,
): Promise<Profile> {
  const thing = ['profile', defaultSpecialtyName, fullName, instagramUrl].join('/');
  const last = lastMade.get(thing);
  if (last && Date.now() - last.time < SOON_MS) return last.profile;

  const profile = await makeOnce(thing, {
    make,
    before: null,
    async find() {
      const known = await fetchProfileNameSearch(apiClient, createProfileSearchQuery(fullName, true));
      const isMeant = (one: Profile) =>
        one.fullName === fullName && one.defaultSpecialtyName === defaultSpecialtyName && !one.securityLevel;
      const [newest] = known.filter(isMeant).sort((a, b) => b.id - a.id);
      // Others of that name are here because somebody credited them already.
      return newest && !(await hasWorks(apiClient, newest)) ? newest : null;
    },
  });
  lastMade.set(thing, { profile, time: Date.now() });
  return profile;
}

async function hasWorks(apiClient: ApiClient, { slug }: Profile): Promise<boolean> {
  const works = await apiClient.getRecords(apiPath`/v2/profiles/${slug}/latest-works`, 'work', { limit: 1 });
  return Boolean(works?.length);
}

interface CreditedPerson extends Pick<Profile, 'fullName' | 'instagramUrl'> {
  readonly agencies?: readonly Profile[] | null;
}

/** Corrects who is credited, while nobody owns the profile: only what the member changed of the person as they knew them. */
export async function updateCreditedProfile(
  apiClient: ApiClient,
  {
    slug,
    before,
    after,
  }: { readonly slug: string; readonly before: CreditedPerson; readonly after: CreditedPerson },
): Promise<Profile> {
  forgetMade(slug);
  const { fullName, instagramUrl } = getChanges(getContact(before), getContact(after));
  const { answer, agencies } = await changeStored(
    `${getProfileThing(slug)}/credited`,
    () => fetchProfileDetail({ apiClient, slug }),
    async (stored) => {
      const values = {
        slug,
        fullName: fullName ?? stored.fullName,
        instagramUrl: instagramUrl === undefined ? stored.instagramUrl : instagramUrl,
        agencies: changeAgencies(stored, before, after),
      };
      return { ...values, answer: await apiClient.post(apiPath`/v2/credited-profiles/${slug}`, values) };
    },
  );
  const profile = extractRecord<Profile>(answer, 'profile');
  if (!profile) throw new InvariantError('missing profile after credited profile update');
  return withAgencies(apiClient, { profile, slug, agencies });
}

const getContact = ({ fullName, instagramUrl }: CreditedPerson) => ({
  fullName,
  instagramUrl: instagramUrl ? normalizeInstagram(instagramUrl) : null,
});

function changeAgencies(stored: CreditedPerson, before: CreditedPerson, after: CreditedPerson): Profile[] {
  const [known, wanted] = [before.agencies ?? [], after.agencies ?? []];
  const staying = listMissing(stored.agencies ?? [], listMissing(known, wanted));
  return [...staying, ...listMissing(listMissing(wanted, known), staying)];
}

interface AgencyMember {
  readonly agencySlug: string;
  readonly profileSlug: string;
}

export async function addProfileToAgency(
  apiClient: ApiClient,
  { agencySlug, profileSlug }: AgencyMember,
): Promise<void> {
  const path = apiPath`/v2/agency/${agencySlug}/profiles/add/${profileSlug}`;
  await changeRosterEntry({ agencySlug, creativeSlug: profileSlug }, () => apiClient.post(path));
}

export async function removeProfileFromAgency(
  apiClient: ApiClient,
  { agencySlug, profileSlug }: AgencyMember,
): Promise<void> {
  await removeCreativeFromAgency(apiClient, { agencySlug, creativeSlug: profileSlug });
}

/** One agency after the other, the new ones first, so that a profile is never without any on the way. */
export async function updateProfileAgencies(
  apiClient: ApiClient,
  {
    profileSlug,
    oldAgencies,
    newAgencies,
  }: {
    readonly profileSlug: string;
    readonly oldAgencies: readonly Profile[];
    readonly newAgencies: readonly Profile[];
  },
): Promise<void> {
  for (const { slug: agencySlug } of listMissing(newAgencies, oldAgencies)) {
    await addProfileToAgency(apiClient, { agencySlug, profileSlug });
  }
  for (const { slug: agencySlug } of listMissing(oldAgencies, newAgencies)) {
    await removeProfileFromAgency(apiClient, { agencySlug, profileSlug });
  }
}

async function withAgencies(
  apiClient: ApiClient,
  {
    profile,
    slug,
    agencies,
  }: { readonly profile: Profile; readonly slug: string; readonly agencies?: readonly Profile[] | null },
): Promise<Profile> {
  if (!agencies) return profile;
  const change = { profileSlug: slug, oldAgencies: profile.agencies ?? [], newAgencies: agencies };
  await updateProfileAgencies(apiClient, change);
  return { ...profile, agencies };
}

function listMissing(wanted: readonly Profile[], present: readonly Profile[]): Profile[] {
  const slugs = new Set(present.map(({ slug }) => slug));
  return wanted.filter(({ slug }) => !slugs.has(slug));
}
