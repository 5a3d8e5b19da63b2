import type { Measurements } from '@/domain/measurements/measurements';
import type {
  HiringPreferences,
  OrgSettings,
  Profile,
  ProfileAdminInfo,
  ProfileEmail,
} from '@/domain/profile/profile';

import { type Db, HISTORY_DAYS } from '../db';
import { createPictureId } from '../pictures/pictureIds';
import { getCity, getCityName } from '../places/cities';
import { random, type Random } from '../random';
import { writeSlug } from '../slugs';
import { writeBio } from './bios';
import type { Member } from './members';
import { type OrganisationSeed, ORGANISATIONS } from './organisations';
import { NAMELESS, PEOPLE, type PersonSeed } from './people';
import { createCrowd, createReach } from './reach';

const DAY = 86_400_000;
const FIRST_PERSON_ID = 1001;
const FIRST_ORGANISATION_ID = 501;
const PENDING = 10;
const APPROVED = 30;

/** Who has given a name has been asked this, too. */
const HIRES_AT_TIMES: HiringPreferences = {
  hiringFrequency: 'occasionally',
  creativeTypes: ['Model', 'Makeup Artist'],
  typicalBudget: null,
  currencyCode: null,
  nextProjectTimeframe: 'dont_know',
};

export function createMembers(db: Db): Member[] {
  const people = PEOPLE.map((seed, index) => createPerson(db, seed, FIRST_PERSON_ID + index));
  const organisations = ORGANISATIONS.map((seed, index) =>
    createOrganisation(db, seed, FIRST_ORGANISATION_ID + index),
  );
  const agencies = organisations.filter(({ profile }) => profile.organizationAccountType === 'agency');
  for (const person of people) {
    const r = random('agency', person.id);
    if (person.profile.defaultSpecialtyName === 'Model' && r.chance(0.75)) {
      // The first one is the largest.
      const names = [agencies[0], agencies[0], ...agencies].flatMap((agency) => agency?.id ?? []);
      person.agencyIds = [...new Set(r.some(names, r.chance(0.2) ? 2 : 1))];
    }
  }
  return [...people, ...organisations];
}

export function createPerson(db: Db, seed: PersonSeed, id: number): Member {
  const r = random('person', id);
  const { name, trade, look, level, securityLevel = 30 } = seed;
  const slug = seed.slug ?? createSlug(name);
  const claimed = securityLevel > 0;
  const member = claimed && securityLevel !== 10;
  const isNew = name === NAMELESS; // they have told nothing yet
  const instagram = r.chance(0.85) ? `https://www.instagram.com/${slug.slice(0, 30)}` : null;
  const bio = seed.bio ?? (member ? writeBio(trade, r) : null);
  const joinDate = db.startedAt - r.whole(...getTenure(seed)) * DAY;
  const lastSeen = db.startedAt - r.whole(1, 72) * 3_600_000;
  const host = level && `${slug}.example`;

  return {
    id,
    look,
    crowd: 0,
    agencyIds: [],
    profile: {
      id,
      slug,
      fullName: name,
      securityLevel,
      profileLevel: level ?? 'basic',
      profileType: 'creative',
      organizationAccountType: null,
      defaultSpecialtyName: trade,
      cityName: seed.city ? getCityName(getCity(seed.city)) : null,
      gender: seed.gender ?? (look.masculine ? 'male' : 'female'),
      headshotUuid: seed.faceless ? null : createPictureId('headshot', id),
      heroUuid: null,
      instagramUrl: claimed ? instagram : `https://www.instagram.com/${slug}`,
      privacyLevel: seed.privacyLevel ?? 'public',
      notable: seed.notable ?? false,
      isFoundingMember: level === 'founding',
    },
    detail: {
      bio,
      tagline: seed.tagline ?? null,
      city: createCity(seed.city),
      joinDate: claimed ? joinDate : null,
      contact: claimed
        ? {
            instagram,
            instagramVerified: r.chance(0.6),
            website: host ? `https://${host}` : null,
            email: host ? `hello@${host}` : null,
          }
        : {},
      measurements: trade === 'Model' && member ? createMeasurements(db, joinDate, look.masculine, r) : null,
      paidProjects: member || null,
      unpaidCollaborations: member ? r.chance(0.5) : null,
      experienceLevel: isNew
        ? null
        : r.pick(['justStarting', 'someExperience', 'veryExperienced', 'veryExperienced']),
      hiringPreferences: isNew ? null : HIRES_AT_TIMES,
      ctaButtonType: member && r.chance(0.3) ? 'hire' : null,
      websiteEnabled: level !== undefined && r.chance(0.5),
      bioLinksEnabled: false,
      websiteDomain: null,
      allowSearchEngines: true,
      instagramStatus: null,
      managedByParentName: null,
      muted: false,
    },
    account: {
      email: claimed ? `${slug}@example.com` : null,
      dateCheckedActivity: lastSeen,
      alwaysShowSensitiveContent: false,
      over18: isNew ? undefined : true,
      lastActiveDate: lastSeen,
      identityVerified: r.chance(0.4),
      instagramAuthorized: r.chance(0.5),
      facebookAuthorized: false,
      googleAuthorized: r.chance(0.4),
      appleAuthorized: false,
    },
    // Who credited somebody may have known their address.
    admin: createAdminInfo(joinDate, `${slug}@example.com`, seed.bounces ? 'bounce' : null),
    social: instagram && member ? createReach(level ?? 'basic', r) : undefined,
  };
}

/** For how many days at least and at most they have been here: longer than their works. */
function getTenure({ securityLevel = 30, works }: PersonSeed): [low: number, high: number] {
  if (securityLevel === PENDING) return [1, 4];
  if (securityLevel < APPROVED) return [8, 40];
  return works === 0 || works === 1 ? [20, 60] : [HISTORY_DAYS, 1900];
}

export function createOrganisation(db: Db, seed: OrganisationSeed, id: number): Member {
  const r = random('organisation', id);
  const { slug, name, type, securityLevel = 30, level = 'basic' } = seed;
  const claimed = securityLevel > 0;
  const tenure = r.whole(HISTORY_DAYS, 1900);

  const profile: Profile = {
    id,
    slug,
    fullName: name,
    securityLevel,
    profileLevel: level,
    profileType: 'organization',
    organizationAccountType: type,
    defaultSpecialtyName: seed.trade,
    cityName: seed.city ? getCityName(getCity(seed.city)) : null,
    gender: 'unspecified',
    headshotUuid: null,
    heroUuid: claimed ? createPictureId('hero', id) : null,
    logoUuid: claimed ? createPictureId('logo', id) : null,
    instagramUrl: `https://www.instagram.com/${slug}`,
    privacyLevel: 'public',
    notable: seed.notable ?? false,
    acceptsSubmissions: type === 'publisher',
    joinDate: db.startedAt - (seed.daysHere ?? tenure) * DAY,
    ...(type === 'publisher' && {
      publisherAccountStatus: 'open',
      pelgraExclusive: r.chance(0.2) && claimed,
    }),
  };

  return {
    id,
    profile,
    crowd: createCrowd(profile),
    look: null,
    agencyIds: [],
    detail: {
      bio: seed.bio ?? null,
      tagline: seed.tagline ?? null,
      city: createCity(seed.city),
      joinDate: profile.joinDate,
      contact: {
        instagram: profile.instagramUrl,
        website: `https://${slug}.example`,
        email: claimed ? `hello@${slug}.example` : null,
      },
      hiringPreferences: seed.level ? HIRES_AT_TIMES : null,
      paidProjects: false,
      unpaidCollaborations: false,
      websiteEnabled: seed.website ?? false,
      bioLinksEnabled: seed.website ?? false,
      allowSearchEngines: true,
      muted: false,
    },
    account: {
      email: claimed ? `hello@${slug}.example` : null,
      dateCheckedActivity: db.startedAt - DAY,
      ...(claimed && { orgSettings: createOrgSettings(slug, type) }),
    },
    admin: createAdminInfo(profile.joinDate ?? db.startedAt, `${slug}@example.com`),
    social: claimed ? createReach(level, r) : undefined,
  };
}

const createOrgSettings = (slug: string, type: OrganisationSeed['type']): OrgSettings => ({
  contactEmail: `office@${slug}.example`,
  ...(type === 'publisher' && {
    paypalEmail: `payouts@${slug}.example`,
    publicationUrl: `https://${slug}.example/shop`,
  }),
});

export const createAddress = (
  email: string,
  suppressionReason: ProfileEmail['suppressionReason'] = null,
): ProfileEmail => ({
  id: random('address', email).whole(1, 1e6),
  email,
  isDefault: true,
  suppressionReason,
});

export function createAdminInfo(
  dateCreated: number,
  email: string | null = null,
  suppressionReason: ProfileEmail['suppressionReason'] = null,
): ProfileAdminInfo {
  return {
    locked: false,
    lockedReason: null,
    over18: true,
    deletedDate: null,
    dateCreated,
    adminTags: [],
    muted: false,
    trustedCurator: false,
    boost: 1,
    emails: email ? [createAddress(email, suppressionReason)] : [],
    stripeCustomerId: null,
  };
}

function createCity(locality: string) {
  if (!locality) return null;
  const city = getCity(locality);
  return { ...city, displayName: getCityName(city) };
}

function createMeasurements(db: Db, joinDate: number, masculine: boolean, r: Random): Measurements {
  const half = (low: number, high: number) => Math.round(r.between(low, high) * 2) / 2;
  return {
    displayUnitSystem: 'metric',
    heightInches: masculine ? half(71.5, 75) : half(67.5, 71.5),
    weightPounds: null,
    waistInches: masculine ? half(29, 32) : half(23, 26),
    hipsInches: masculine ? half(36, 38) : half(33.5, 36.5),
    inseamInches: masculine ? half(32, 34.5) : half(31, 34),
    chestInches: masculine ? half(36.5, 40) : half(31, 34.5),
    sleeveInches: null,
    neckInches: null,
    shoeSize: masculine ? r.whole(42, 46) : r.whole(38, 42),
    skinTone: r.pick(['light', 'medium', 'dark']),
    hairColor: null,
    hairLength: null,
    eyeColor: r.pick(['brown', 'hazel', 'blue', 'green']),
    ethnicity: null,
    tattoos: null,
    piercings: null,
    dateCreated: joinDate,
    dateUpdated: Math.max(joinDate, db.startedAt - 60 * DAY),
    dateLastCheckup: Math.max(joinDate, db.startedAt - r.whole(5, 160) * DAY),
    createdByProfileId: null,
    updatedByProfileId: null,
    lastCheckupByProfileId: null,
  };
}

/** "Étienne Vaucressonne" is "etiennevaucressonne". */
export function createSlug(name: string): string {
  return writeSlug(name).replaceAll('-', '').slice(0, 30);
}
