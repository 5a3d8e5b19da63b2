import type { SubmissionCategory } from '@/features/calls/submissionCategory';

export interface CallSeed {
  readonly magazine: string;
  readonly slug: string;
  readonly title: string;
  readonly medium: SubmissionCategory['medium'];
  readonly genres: readonly string[];
  /** Days until it closes; null has no deadline, and a negative number is over. */
  readonly closesIn: number | null;
  /** In dollars, one for each option; 0 is free. */
  readonly prices: readonly number[];
  readonly exclusive?: boolean;
}

export const CALLS: readonly CallSeed[] = [
  {
    magazine: 'verande',
    slug: 'the-long-evening',
    title: 'The Long Evening',
    medium: 'print',
    genres: ['fashion', 'portrait'],
    closesIn: 18,
    prices: [0, 35],
    exclusive: true,
  },
  {
    magazine: 'verande',
    slug: 'open-call',
    title: 'Open Call',
    medium: 'web',
    genres: ['fashion', 'beauty', 'fine-art'],
    closesIn: null,
    prices: [0, 12],
  },
  {
    magazine: 'verande',
    slug: 'harbour-issue',
    title: 'The Harbour Issue',
    medium: 'print',
    genres: ['fashion'],
    closesIn: -40,
    prices: [0],
  },
  {
    magazine: 'noorde',
    slug: 'wool-and-weather',
    title: 'Wool & Weather',
    medium: 'print',
    genres: ['fashion', 'men'],
    closesIn: 33,
    prices: [0, 29],
    exclusive: true,
  },
  {
    magazine: 'noorde',
    slug: 'faces-of-the-north',
    title: 'Faces of the North',
    medium: 'digital',
    genres: ['portrait'],
    closesIn: 6,
    prices: [0],
  },
  {
    magazine: 'ostrelle',
    slug: 'skin-only',
    title: 'Skin, Only',
    medium: 'digital',
    genres: ['beauty'],
    closesIn: 12,
    prices: [9, 24],
  },
  {
    magazine: 'ostrelle',
    slug: 'hair-stories',
    title: 'Hair Stories',
    medium: 'social',
    genres: ['hair', 'beauty'],
    closesIn: null,
    prices: [0],
  },
  {
    magazine: 'papervine',
    slug: 'botany',
    title: 'Botany',
    medium: 'print',
    genres: ['fine-art', 'nature'],
    closesIn: 51,
    prices: [0, 19],
  },
  {
    magazine: 'quietly',
    slug: 'small-rooms',
    title: 'Small Rooms',
    medium: 'web',
    genres: ['portrait', 'visual-art'],
    closesIn: 25,
    prices: [0],
  },
  {
    magazine: 'velouratlas',
    slug: 'night-shift',
    title: 'Night Shift',
    medium: 'digital',
    genres: ['street', 'fashion'],
    closesIn: 3,
    prices: [15],
  },
  {
    magazine: 'lumerre',
    slug: 'couture-without-a-house',
    title: 'Couture Without a House',
    medium: 'print',
    genres: ['fashion'],
    closesIn: 44,
    prices: [0, 39, 79],
    exclusive: true,
  },
  {
    magazine: 'lumerre',
    slug: 'cover-story',
    title: 'Cover Story',
    medium: 'digital',
    genres: ['fashion', 'portrait', 'beauty'],
    closesIn: null,
    prices: [29],
  },
  {
    magazine: 'saltgrain',
    slug: 'tides',
    title: 'Tides',
    medium: 'web',
    genres: ['travel', 'swimwear'],
    closesIn: 29,
    prices: [0],
  },
];
