import type { ProfileLevel } from '@/domain/enums';
import type { Gender, PrivacyLevel } from '@/features/profile/profile';

import type { Look } from '../pictures/look';

/** What members are called until they give a name. */
export const NAMELESS = 'Anonymous Member';

/** Somebody of the invented world, as far as it can't be left to chance. */
export interface PersonSeed {
  readonly name: string;
  readonly trade: string;
  readonly city: string;
  readonly look: Look;
  readonly level?: ProfileLevel;
  readonly gender?: Gender;
  /** 30 is a member in good standing. */
  readonly securityLevel?: number;
  readonly privacyLevel?: PrivacyLevel;
  readonly bio?: string;
  readonly tagline?: string;
  /** How many works a photographer posted. */
  readonly works?: number;
  readonly faceless?: boolean;
  readonly notable?: boolean;
  /** Slugs of the organisations that this person speaks for, with the title there. */
  readonly reps?: Readonly<Record<string, string>>;
  readonly slug?: string;
}

const pale: Look = { tone: 'pale', masculine: false };
const tan: Look = { tone: 'tan', masculine: false };
const dark: Look = { tone: 'dark', masculine: false };
const paleMan: Look = { tone: 'pale', masculine: true };
const tanMan: Look = { tone: 'tan', masculine: true };
const darkMan: Look = { tone: 'dark', masculine: true };

const photographers: readonly PersonSeed[] = [
  {
    name: 'Mirela Petrosian',
    trade: 'Photographer',
    city: 'Lisbon',
    look: tan,
    level: 'pro',
    notable: true,
    works: 430,
    tagline: 'Natural light, slow mornings, strong silhouettes',
    bio: 'I photograph people the way I remember them: a little quieter than they are. Fashion and portraits from Lisbon, mostly on the roof of my studio, mostly before ten in the morning.\n\nOpen to editorials with a clear idea and a small team. Ask me about film.',
  },
  {
    name: 'Tobias Wrenfeld',
    trade: 'Photographer',
    city: 'Berlin',
    look: paleMan,
    level: 'elite',
    notable: true,
    works: 1040,
    tagline: 'Colour is a decision',
    bio: 'Twenty years of studio work for magazines and houses that like it loud. I light first and ask questions later.',
  },
  {
    name: 'Saoirse Kilbannon',
    trade: 'Photographer',
    city: 'Dublin',
    look: pale,
    level: 'founding',
    works: 310,
  },
  {
    name: 'Dario Montalvetti',
    trade: 'Photographer',
    city: 'Milan',
    look: tanMan,
    level: 'pro',
    notable: true,
    works: 390,
  },
  { name: 'Ayumi Tachikura', trade: 'Photographer', city: 'Tokyo', look: pale, level: 'elite', works: 360 },
  {
    name: 'Léontine Brasseur-Diallo',
    trade: 'Photographer',
    city: 'Paris',
    look: dark,
    level: 'pro',
    works: 340,
  },
  {
    name: 'Marcus Ellingwood',
    trade: 'Photographer',
    city: 'New York',
    look: darkMan,
    level: 'pro',
    works: 330,
  },
  { name: 'Priyanka Devasthali', trade: 'Photographer', city: 'Mumbai', look: tan, works: 280 },
  {
    name: 'Oskar Lindqvarn',
    trade: 'Photographer',
    city: 'Stockholm',
    look: paleMan,
    level: 'pro',
    works: 300,
  },
  { name: 'Camila Rosaferro', trade: 'Photographer', city: 'Buenos Aires', look: tan, works: 260 },
  {
    name: 'Jonah Tredwick',
    trade: 'Photographer',
    city: 'Los Angeles',
    look: paleMan,
    level: 'pro',
    works: 290,
  },
  { name: 'Kwabena Osei-Larbison', trade: 'Photographer', city: 'Accra', look: darkMan, works: 230 },
  {
    name: 'Felicity Marchbanks',
    trade: 'Photographer',
    city: 'London',
    look: pale,
    level: 'pro',
    works: 270,
  },
  { name: 'Rafael Quintaneiro', trade: 'Photographer', city: 'São Paulo', look: tanMan, works: 210 },
  { name: 'Hana Veselohradská', trade: 'Photographer', city: 'Prague', look: pale, works: 180 },
  {
    name: 'Maximiliana Constanza de la Fuente-Ostrowska Villagrán',
    trade: 'Photographer',
    city: 'Mexico City',
    look: tan,
    works: 120,
    tagline:
      'Analogue and digital portraiture, reportage, still life and everything that happens in between the two rolls',
  },
  {
    name: 'Nadia Benzahrawi',
    trade: 'Photographer',
    city: 'Casablanca',
    look: tan,
    works: 90,
    privacyLevel: 'members_only',
  },
  {
    name: 'Imogen Castlethorpe',
    trade: 'Photographer',
    city: 'Toronto',
    look: pale,
    works: 1,
    bio: 'Just starting out. One good picture so far.',
  },
  {
    name: 'Piet Vandersluys',
    trade: 'Photographer',
    city: 'Antwerp',
    look: paleMan,
    works: 0,
    faceless: true,
    bio: 'Moving my archive here, one box at a time.',
  },
];

const models: readonly PersonSeed[] = [
  {
    name: 'Odette Verhaeghen',
    trade: 'Model',
    city: 'Antwerp',
    look: pale,
    level: 'pro',
    notable: true,
    tagline: 'Editorial and runway, based in Antwerp',
    bio: 'Represented in Antwerp and London. I trained as a dancer, so give me room to move. Travelling to Paris and Milan most months.',
  },
  { name: 'Freya Halvorsund', trade: 'Model', city: 'Oslo', look: pale },
  { name: 'Zofia Malinczak', trade: 'Model', city: 'Warsaw', look: pale, level: 'pro' },
  { name: 'Isolde Carrowmore', trade: 'Model', city: 'Dublin', look: pale },
  { name: 'Valentina Orsobello', trade: 'Model', city: 'Milan', look: tan, level: 'pro' },
  { name: 'Leila Farrokhanian', trade: 'Model', city: 'Paris', look: tan },
  { name: 'Mei-Xuan Thornquist', trade: 'Model', city: 'Singapore', look: tan },
  { name: 'Anjali Ravindaran', trade: 'Model', city: 'Mumbai', look: tan, level: 'pro' },
  { name: 'Amara Nwokediani', trade: 'Model', city: 'Lagos', look: dark, level: 'elite', notable: true },
  { name: 'Zuri Kiplangari', trade: 'Model', city: 'Nairobi', look: dark },
  { name: 'Solange Mbargane', trade: 'Model', city: 'Paris', look: dark, level: 'pro' },
  { name: 'Nyah Fontenelle-Baptiste', trade: 'Model', city: 'New Orleans', look: dark },
  {
    name: 'Anders Tolvmark',
    trade: 'Model',
    city: 'Copenhagen',
    look: paleMan,
    privacyLevel: 'connections_only',
  },
  { name: 'Lukas Brandhofer', trade: 'Model', city: 'Hamburg', look: paleMan, level: 'pro' },
  { name: 'Callum Strathdearn', trade: 'Model', city: 'Edinburgh', look: paleMan },
  { name: 'Mateo Villalpardo', trade: 'Model', city: 'Madrid', look: tanMan, level: 'pro' },
  { name: 'Kaito Umezonoe', trade: 'Model', city: 'Tokyo', look: tanMan },
  { name: 'Rohan Khandelwari', trade: 'Model', city: 'London', look: tanMan },
  { name: 'Idris Okonjobi', trade: 'Model', city: 'London', look: darkMan, level: 'pro' },
  { name: 'Tariq Babatolani', trade: 'Model', city: 'New York', look: darkMan },
  { name: 'Emeka Ilozuede', trade: 'Model', city: 'Lagos', look: darkMan, privacyLevel: 'connections_only' },
];

const crew: readonly PersonSeed[] = [
  {
    name: 'Beatrix Lowenstrand',
    trade: 'Makeup Artist',
    city: 'London',
    look: pale,
    level: 'pro',
    notable: true,
  },
  { name: 'Giulia Ferrantello', trade: 'Makeup Artist', city: 'Milan', look: tan },
  { name: 'Noor Haddadine', trade: 'Makeup Artist', city: 'Paris', look: tan, level: 'pro' },
  { name: 'Tamsin Oakhurstley', trade: 'Makeup Artist', city: 'New York', look: pale },
  { name: 'Yuna Seokjeong', trade: 'Makeup Artist', city: 'Seoul', look: pale },
  { name: 'Paloma Arreguindia', trade: 'Makeup Artist', city: 'Barcelona', look: tan },
  { name: 'Ronke Adebisolu', trade: 'Makeup Artist', city: 'Lagos', look: dark, level: 'elite' },
  { name: 'Silvan Kerbachner', trade: 'Hair Stylist', city: 'Berlin', look: paleMan, level: 'pro' },
  { name: 'Delphine Auberjonnet', trade: 'Hair Stylist', city: 'Paris', look: pale },
  { name: 'Kofi Amankrahene', trade: 'Hair Stylist', city: 'London', look: darkMan },
  { name: 'Marisol Techerana', trade: 'Hair Stylist', city: 'Buenos Aires', look: tan },
  { name: 'Wendeline Postma-Vrieswijk', trade: 'Hair Stylist', city: 'Amsterdam', look: pale },
  {
    name: 'Cosima Radcliffe-Boyden',
    trade: 'Wardrobe Stylist',
    city: 'London',
    look: pale,
    level: 'pro',
    notable: true,
    reps: { noorde: 'Fashion Director' },
  },
  { name: 'Étienne Vaucressonne', trade: 'Wardrobe Stylist', city: 'Paris', look: paleMan },
  {
    name: 'Ingrid Solbakkrud',
    trade: 'Wardrobe Stylist',
    city: 'Copenhagen',
    look: pale,
    reps: { verande: 'Fashion Editor' },
  },
  { name: 'Jasper Nwachukwuma', trade: 'Wardrobe Stylist', city: 'New York', look: darkMan, level: 'pro' },
  { name: 'Lucía Zorrozabalena', trade: 'Wardrobe Stylist', city: 'Madrid', look: tan },
  { name: 'Rhea Santorellis', trade: 'Wardrobe Stylist', city: 'Los Angeles', look: tan },
  { name: 'Milán Draskovitsky', trade: 'Retoucher', city: 'Prague', look: paleMan },
  {
    name: 'Annika Rautasalmi',
    trade: 'Retoucher',
    city: 'Helsinki',
    look: pale,
    level: 'pro',
    reps: { verande: 'Head of Retouching' },
  },
  { name: 'Devon Carmody-Hillyard', trade: 'Retoucher', city: 'Portland', look: tanMan },
  { name: 'Aurelio Brancafiori', trade: 'Fashion Designer', city: 'Milan', look: tanMan, level: 'pro' },
  { name: 'Thandeka Mokoenasi', trade: 'Fashion Designer', city: 'Cape Town', look: dark, level: 'pro' },
  { name: 'Sunniva Eikelandsdal', trade: 'Fashion Designer', city: 'Oslo', look: pale },
  { name: 'Marguerite Delacourtie', trade: 'Accessory Designer', city: 'Marseille', look: pale },
  {
    name: 'Vivienne Asterholm',
    trade: 'Creative Director',
    city: 'Stockholm',
    look: pale,
    level: 'elite',
    reps: { verande: 'Creative Director' },
  },
  { name: 'Bruno Castelhanito', trade: 'Creative Director', city: 'Porto', look: tanMan },
];

const officers: readonly PersonSeed[] = [
  {
    name: 'Helene Sanderviken',
    trade: 'Publication Editor',
    city: 'Copenhagen',
    look: pale,
    level: 'pro',
    reps: { verande: 'Publication Editor', papervine: 'Publication Editor' },
    bio: 'Editor of Verande and Papervine. I read every submission myself, usually on a train.',
  },
  {
    name: 'Alistair Penhallowe',
    trade: 'Editor-in-Chief',
    city: 'London',
    look: paleMan,
    reps: { noorde: 'Editor-in-Chief' },
  },
  {
    name: 'Mina Kasravian',
    trade: 'Publication Editor',
    city: 'Berlin',
    look: tan,
    reps: { ostrelle: 'Publication Editor' },
  },
  {
    name: 'Roswitha Engelhornig',
    trade: 'Agency Owner',
    city: 'Antwerp',
    look: pale,
    level: 'pro',
    reps: { tallisrow: 'Owner' },
    bio: 'I run Tallis Row with two bookers and one very old coffee machine.',
  },
  {
    name: 'Dominic Farquharsen',
    trade: 'Booker',
    city: 'London',
    look: darkMan,
    reps: { tallisrow: 'Booker' },
  },
  {
    name: 'Sabine Corvellier',
    trade: 'Brand Owner',
    city: 'Paris',
    look: pale,
    reps: { maisoncorvelle: 'Owner', petitcorvelle: 'Owner' },
  },
  {
    name: 'Ilva Tarrantine',
    trade: 'Creative Director',
    city: 'Lisbon',
    look: tan,
    securityLevel: 50,
    faceless: true,
  },
  { name: 'Joost Meridenhof', trade: 'Photo Editor', city: 'Amsterdam', look: paleMan, securityLevel: 35 },
];

/** Members with something still to come, and people whom others credited. */
const others: readonly PersonSeed[] = [
  {
    name: 'Wren Ashdownley',
    trade: 'Photographer',
    city: 'Austin',
    look: pale,
    securityLevel: 10,
    faceless: true,
  },
  { name: 'Ottavia Semprevivo', trade: 'Model', city: 'Milan', look: tan, securityLevel: 20 },
  { name: 'Gideon Rustenmoor', trade: 'Photographer', city: 'Miami', look: paleMan, securityLevel: 15 },
  {
    name: NAMELESS,
    slug: 'newcomer',
    trade: 'Other',
    city: '',
    look: pale,
    securityLevel: 10,
    faceless: true,
  },
  { name: 'Bastian Quellmalzer', trade: 'Photographer', city: 'Hamburg', look: paleMan },
  {
    name: 'Juniper Okafor-Lindh',
    trade: 'Model',
    city: 'Stockholm',
    look: dark,
    securityLevel: 0,
    faceless: true,
  },
  {
    name: 'Sylvie Tremblecourt',
    trade: 'Makeup Artist',
    city: 'Montreal',
    look: pale,
    securityLevel: 0,
    faceless: true,
  },
  {
    name: 'Hugo Ferreirinho',
    trade: 'Hair Stylist',
    city: 'Porto',
    look: tanMan,
    securityLevel: 0,
    faceless: true,
  },
];

export const PEOPLE: readonly PersonSeed[] = [...photographers, ...models, ...crew, ...officers, ...others];
