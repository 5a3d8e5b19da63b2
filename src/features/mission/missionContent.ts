import { getHeadshotUrl } from '@/ui/media/imageUrls';

interface Testimonial {
  readonly quote: string;
  readonly fullName: string;
  readonly specialty: string;
  readonly headshotUrl: string;
  readonly imageUrl?: string;
}

/** The page's pictures of people: those that they show on their own pages. */
const getPicture = (number: string) => getHeadshotUrl(`0000${number}-0001-4000-8000-000000000000`);

export const TESTIMONIALS: readonly Testimonial[] = [
  {
    quote:
      'Every person on the set gets their name under the picture. It took me ten years to find a place where that is normal.',
    fullName: 'Kofi Amankrahene',
    specialty: 'Hair Stylist',
    headshotUrl: getPicture('041a'),
  },
  {
    quote: 'I sent a story to a magazine on Sunday night. On Wednesday it had a cover date.',
    fullName: 'Mirela Petrosian',
    specialty: 'Photographer',
    headshotUrl: getPicture('03e9'),
  },
  {
    quote:
      'My agency found me through a test shoot that four of us put together here for the price of a train ticket.',
    fullName: 'Amara Nwokediani',
    specialty: 'Model',
    headshotUrl: getPicture('0404'),
  },
  {
    quote:
      'I used to look for new photographers with forty tabs open. Now I look at who worked with whom, and I write to them.',
    fullName: 'Vivienne Asterholm',
    specialty: 'Art Director',
    headshotUrl: getPicture('042a'),
  },
  {
    quote: 'Nobody asks how many followers I have. They ask whether I am free in March.',
    fullName: 'Yuna Seokjeong',
    specialty: 'Makeup Artist',
    headshotUrl: getPicture('0415'),
  },
  {
    quote:
      'We read everything that reaches us. A good half of our last issue came from people we had never heard of.',
    fullName: 'Alistair Penhallowe',
    specialty: 'Editor-in-Chief',
    headshotUrl: getPicture('042d'),
  },
  {
    quote: 'I moved cities twice. Both times I had a team before I had a sofa.',
    fullName: 'Tobias Wrenfeld',
    specialty: 'Photographer',
    headshotUrl: getPicture('03ea'),
  },
  {
    quote:
      'My first collection was photographed by somebody three streets away. We had lived next to each other for years.',
    fullName: 'Thandeka Mokoenasi',
    specialty: 'Fashion Designer',
    headshotUrl: getPicture('0427'),
  },
  {
    quote: 'It feels like the good part of fashion week: everybody is there, and everybody is at work.',
    fullName: 'Mateo Villalpardo',
    specialty: 'Model',
    headshotUrl: getPicture('040b'),
  },
];

export const LEADERS = [
  {
    slug: 'vivienneasterholm',
    fullName: 'Vivienne Asterholm',
    title: 'Co-founder',
    headshotUuid: '0000042a-0001-4000-8000-000000000000',
  },
  {
    slug: 'brunocastelhanito',
    fullName: 'Bruno Castelhanito',
    title: 'Co-founder',
    headshotUuid: '0000042b-0001-4000-8000-000000000000',
  },
  {
    slug: 'annikarautasalmi',
    fullName: 'Annika Rautasalmi',
    title: 'Head of Product',
    headshotUuid: '00000424-0001-4000-8000-000000000000',
  },
  {
    slug: 'joostmeridenhof',
    fullName: 'Joost Meridenhof',
    title: 'Head of Curation',
    headshotUuid: '00000433-0001-4000-8000-000000000000',
  },
] as const;
