import type { OrganizationAccountType, ProfileLevel } from '@/core/vocabulary/enums';

export interface OrganisationSeed {
  readonly slug: string;
  readonly name: string;
  readonly trade: string;
  readonly type: OrganizationAccountType | null;
  readonly city: string;
  readonly level?: ProfileLevel;
  readonly securityLevel?: number;
  readonly bio?: string;
  readonly tagline?: string;
  readonly notable?: boolean;
  readonly website?: boolean;
  /** For how long they have been here, where it isn't years. */
  readonly daysHere?: number;
}

export const ORGANISATIONS: readonly OrganisationSeed[] = [
  {
    slug: 'pelgra',
    name: 'Pelgra',
    trade: '',
    type: null,
    city: '',
    notable: true,
    tagline: 'Where fashion meets the people who make it',
    bio: 'We connect photographers, models, artists and the magazines that publish them. Write to us: a person reads it, usually on the same day.',
  },
  {
    slug: 'verande',
    name: 'Verande',
    trade: 'Publication',
    type: 'publisher',
    city: 'Copenhagen',
    level: 'elite',
    notable: true,
    tagline: 'Fashion stories from the edge of the day',
    bio: 'Verande appears six times a year on uncoated paper. We look for stories with a beginning and an end: one idea, eight to fourteen pictures, a team that knows why it is there.\n\nWe answer everybody.',
  },
  {
    slug: 'noorde',
    name: 'Noorde',
    trade: 'Publication',
    type: 'publisher',
    city: 'London',
    level: 'pro',
    notable: true,
    bio: 'Cold light, warm people. A quarterly about northern fashion and the ones who make it.',
  },
  {
    slug: 'ostrelle',
    name: 'Ostrelle',
    trade: 'Publication',
    type: 'publisher',
    city: 'Berlin',
    level: 'pro',
    bio: 'Beauty without the small print.',
  },
  {
    slug: 'papervine',
    name: 'Papervine',
    trade: 'Publication',
    type: 'publisher',
    city: 'Amsterdam',
    level: 'pro',
  },
  {
    slug: 'quietly',
    name: 'Quietly Magazine',
    trade: 'Publication',
    type: 'publisher',
    city: 'Tokyo',
    level: 'pro',
  },
  { slug: 'velouratlas', name: 'Velour Atlas', trade: 'Publication', type: 'publisher', city: 'New York' },
  {
    slug: 'lumerre',
    name: 'Lumerre',
    trade: 'Publication',
    type: 'publisher',
    city: 'Paris',
    level: 'elite',
    notable: true,
  },
  { slug: 'saltgrain', name: 'Saltgrain', trade: 'Publication', type: 'publisher', city: 'Cape Town' },
  {
    slug: 'tallisrow',
    name: 'Tallis Row Management',
    trade: 'Model Management',
    type: 'agency',
    city: 'Antwerp',
    level: 'pro',
    notable: true,
    bio: 'Not many faces, and none by chance. Two cities, one telephone that somebody answers.',
  },
  { slug: 'fjordlane', name: 'Fjordlane Models', trade: 'Modeling Agency', type: 'agency', city: 'Oslo' },
  {
    slug: 'casabrisamar',
    name: 'Casa Brisamar',
    trade: 'Talent Agency',
    type: 'agency',
    city: 'Barcelona',
    level: 'pro',
  },
  {
    slug: 'maisoncorvelle',
    name: 'Maison Corvelle',
    trade: 'Fashion Brand',
    type: 'brand',
    city: 'Paris',
    level: 'pro',
    website: true,
    tagline: 'Tailoring for people who are never on time',
    bio: 'Four people, two cutting tables, one collection a year. We make coats that are finished when you have worn them for a winter.\n\nEvery campaign is shot in our own street, by somebody who has never photographed clothes before. Write to us if that is you.',
  },
  { slug: 'pellucide', name: 'Pellucide Beauty', trade: 'Beauty Brand', type: 'brand', city: 'Seoul' },
  { slug: 'brasswren', name: 'Brasswren', trade: 'Jewelry Brand', type: 'brand', city: 'Porto' },
  {
    slug: 'ninepane',
    name: 'Ninepane Studios',
    trade: 'Photography Studio',
    type: 'business',
    city: 'Lisbon',
    bio: 'Three daylight studios in an old glassworks by the river. Nine panes each.',
  },
  {
    slug: 'eveningshift',
    name: 'Evening Shift Models',
    trade: 'Modeling Agency',
    type: 'agency',
    city: 'Hamburg',
    securityLevel: 0,
  },
  {
    slug: 'petitcorvelle',
    name: 'Petit Corvelle',
    trade: 'Fashion Brand',
    type: 'brand',
    city: 'Paris',
    securityLevel: 10,
  },
];
