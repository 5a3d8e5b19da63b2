import type { SubmissionStatus } from '@/domain/submissions/submission';

interface SubmissionSeed {
  readonly by: string;
  readonly magazine: string;
  readonly call: string;
  readonly title: string | null;
  readonly status: SubmissionStatus;
  /** How many. */
  readonly works: number;
  readonly daysAgo: number;
  /** Somebody on the team never joined, and is still to verify a credit. */
  readonly isTeamOpen?: boolean;
  readonly isArchived?: boolean;
  readonly isUnseen?: boolean;
}

/** Submissions that their works say nothing of. */
export const OWN_SUBMISSIONS: readonly SubmissionSeed[] = [
  {
    by: 'mirelapetrosian',
    magazine: 'quietly',
    call: 'small-rooms',
    title: 'Greenhouse, Closed',
    status: 'unfinished',
    works: 3,
    daysAgo: 2,
    isTeamOpen: true,
  },
  {
    by: 'mirelapetrosian',
    magazine: 'noorde',
    call: 'faces-of-the-north',
    title: 'Four Sisters',
    status: 'accepted',
    works: 4,
    daysAgo: 9,
    isTeamOpen: true,
    isUnseen: true,
  },
  {
    by: 'mirelapetrosian',
    magazine: 'lumerre',
    call: 'couture-without-a-house',
    title: 'Paper Dresses',
    status: 'rejected',
    works: 5,
    daysAgo: 34,
  },
  {
    by: 'mirelapetrosian',
    magazine: 'ostrelle',
    call: 'hair-stories',
    title: 'Wet Look',
    status: 'canceled',
    works: 3,
    daysAgo: 51,
    isArchived: true,
  },
  {
    by: 'helenesanderviken',
    magazine: 'noorde',
    call: 'faces-of-the-north',
    title: 'Notes From the Ferry',
    status: 'submitted',
    works: 3,
    daysAgo: 5,
  },
  {
    by: 'helenesanderviken',
    magazine: 'saltgrain',
    call: 'tides',
    title: 'What the Sea Returns',
    status: 'accepted',
    works: 3,
    daysAgo: 40,
    isUnseen: true,
  },
  {
    by: 'maisoncorvelle',
    magazine: 'verande',
    call: 'open-call',
    title: 'Coats for a Winter',
    status: 'submitted',
    works: 4,
    daysAgo: 3,
  },
];
