import type { JobPost } from '@/domain/jobs/jobPost';

import { MEMBER_JOB_POSTS } from './memberJobPostSeeds';

export interface JobPostSeed {
  /** Whom the job is for. */
  readonly poster: string;
  /** Who wrote it, where that is not the poster. */
  readonly by?: string;
  readonly specialty: string;
  readonly type: JobPost['jobType'];
  readonly timeline: JobPost['timeline'];
  /** Days since it opened; below 0 it is still to open. */
  readonly openedAgo: number;
  /** Null is a favour; a rate without an amount is open to talk. */
  readonly pay: {
    readonly rate: JobPost['rateType'];
    readonly amount?: number;
  } | null;
  readonly status?: JobPost['status'];
  readonly moderation?: JobPost['moderationStatus'];
  /** Null is more than one. */
  readonly count?: number | null;
  readonly genre?: string;
  readonly description: string | null;
  /** What else it asks for. */
  readonly wishes?: Partial<JobPost>;
}

export const JOB_POSTS: readonly JobPostSeed[] = [
  {
    poster: 'verande',
    by: 'helenesanderviken',
    specialty: 'Photographer',
    type: 'editorial',
    timeline: 'within_30_days',
    openedAgo: 4,
    pay: { rate: 'daily', amount: 450 },
    description: 'Twelve pages about people who work while others sleep. Available light, two nights.',
  },
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Model',
    type: 'lookbook',
    timeline: 'within_14_days',
    openedAgo: 3,
    pay: { rate: 'daily', amount: 900 },
    count: 3,
    wishes: { preferGender: 'female' },
    description:
      'The autumn lookbook: eighteen looks in one day, in a studio downtown. Fitting the evening before.',
  },
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Retoucher',
    type: 'ad-campaign',
    timeline: 'not_sure',
    openedAgo: 9,
    pay: { rate: 'negotiable' },
    description: 'Six campaign pictures, skin and fabric. We send the raw files and a print that we like.',
  },
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Hair Stylist',
    type: 'fashion-week',
    timeline: 'urgent',
    openedAgo: 1,
    pay: { rate: 'hourly', amount: 60 },
    count: 2,
    description: 'Backstage from six in the morning until the last look is out.',
  },
  {
    poster: 'tallisrow',
    by: 'roswithaengelhornig',
    specialty: 'Model',
    type: 'scouting',
    timeline: 'not_sure',
    openedAgo: 20,
    pay: null,
    count: 10,
    description:
      'We look for new faces all year. No experience, no portfolio: two snapshots by a window will do.',
  },
  {
    poster: 'saoirsekilbannon',
    specialty: 'Makeup Artist',
    type: 'test-shoot',
    timeline: 'within_14_days',
    openedAgo: 2,
    pay: null,
    description: 'A test on the pier in Santa Monica. Wind is part of the idea.',
  },
  {
    poster: 'noorde',
    by: 'cosimaradcliffeboyden',
    specialty: 'Model',
    type: 'editorial',
    timeline: 'within_14_days',
    openedAgo: 2,
    pay: { rate: 'daily', amount: 650 },
    count: 2,
    genre: 'fashion',
    description:
      'Ten pages on the old river bed, one day, two people who are at ease with each other. We bring the clothes, the car and breakfast.',
  },
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Photographer',
    type: 'product-shots',
    timeline: 'within_30_days',
    openedAgo: 6,
    pay: { rate: 'fixed', amount: 2800 },
    genre: 'fashion',
    description:
      'Our bags for the new shop in Los Angeles: forty pictures on stone and plaster, hard light, deep shadows. Two days in a studio of your choice; rent and retouching are extra.',
    wishes: { preferExperienceLevel: 'veryExperienced' },
  },
  {
    poster: 'tallisrow',
    by: 'dominicfarquharsen',
    specialty: 'Photographer',
    type: 'test-shoot',
    timeline: 'within_30_days',
    openedAgo: 12,
    pay: { rate: 'hourly', amount: 45 },
    count: 2,
    genre: 'portrait',
    description:
      'New faces need honest pictures. Daylight, no retouching, four people in an afternoon. Steady work if we get along.',
  },
  {
    poster: 'verande',
    by: 'vivienneasterholm',
    specialty: 'Wardrobe Stylist',
    type: 'editorial',
    timeline: 'urgent',
    openedAgo: 1,
    pay: { rate: 'negotiable' },
    description: 'Our stylist is on the wrong side of a snowstorm. Knitwear, Thursday, from eight.',
  },
  ...MEMBER_JOB_POSTS,
  // These wait for our team.
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Makeup Artist',
    type: 'lookbook',
    timeline: 'urgent',
    openedAgo: 0,
    pay: { rate: 'hourly', amount: 12 },
    moderation: 'under_review',
    description: 'Forty faces in a day. Write to us on another messenger for the address.',
  },
  {
    poster: 'gideonrustenmoor',
    specialty: 'Model',
    type: 'test-shoot',
    timeline: 'not_sure',
    openedAgo: 1,
    pay: null,
    moderation: 'under_review',
    description: 'New faces only. Come alone.',
  },
];
