import type { JobPost } from '@/features/jobs/jobPost';

export interface JobPostSeed {
  /** Whom the job is for. */
  readonly poster: string;
  readonly by: string;
  readonly specialty: string;
  readonly type: NonNullable<JobPost['jobType']>;
  readonly city: string | null;
  readonly timeline: NonNullable<JobPost['timeline']>;
  /** Days since it opened. */
  readonly openedAgo: number;
  /** Null is a favour; a rate without an amount is open to talk. */
  readonly pay: {
    readonly rate: JobPost['rateType'];
    readonly amount?: number;
    readonly currency: string;
  } | null;
  readonly count?: number;
  readonly gender?: JobPost['preferGender'];
  readonly description: string;
}

export const JOB_POSTS: readonly JobPostSeed[] = [
  {
    poster: 'verande',
    by: 'helenesanderviken',
    specialty: 'Photographer',
    type: 'editorial',
    city: 'Copenhagen',
    timeline: 'within_30_days',
    openedAgo: 4,
    pay: { rate: 'daily', amount: 450, currency: 'EUR' },
    description: 'Twelve pages about people who work while others sleep. Available light, two nights.',
  },
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Model',
    type: 'lookbook',
    city: 'Paris',
    timeline: 'within_14_days',
    openedAgo: 3,
    pay: { rate: 'daily', amount: 900, currency: 'EUR' },
    count: 3,
    gender: 'female',
    description:
      'The autumn lookbook: eighteen looks in one day, in our atelier. Fitting the evening before.',
  },
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Retoucher',
    type: 'ad-campaign',
    city: null,
    timeline: 'not_sure',
    openedAgo: 9,
    pay: { rate: 'negotiable', currency: 'EUR' },
    description: 'Six campaign pictures, skin and fabric. We send the raw files and a print that we like.',
  },
  {
    poster: 'maisoncorvelle',
    by: 'sabinecorvellier',
    specialty: 'Hair Stylist',
    type: 'fashion-week',
    city: 'Paris',
    timeline: 'urgent',
    openedAgo: 1,
    pay: { rate: 'hourly', amount: 60, currency: 'EUR' },
    count: 2,
    description: 'Backstage from six in the morning until the last look is out.',
  },
  {
    poster: 'tallisrow',
    by: 'roswithaengelhornig',
    specialty: 'Model',
    type: 'scouting',
    city: 'Antwerp',
    timeline: 'not_sure',
    openedAgo: 20,
    pay: null,
    count: 10,
    description:
      'We look for new faces all year. No experience, no portfolio: two snapshots by a window will do.',
  },
  {
    poster: 'saoirsekilbannon',
    by: 'saoirsekilbannon',
    specialty: 'Makeup Artist',
    type: 'test-shoot',
    city: 'Dublin',
    timeline: 'within_14_days',
    openedAgo: 2,
    pay: null,
    description: 'A test on the west pier. Wind is part of the idea.',
  },
];
