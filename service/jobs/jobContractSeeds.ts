import type { ContractStep } from './jobContracts';

type Step = Pick<ContractStep, 'isApplicant' | 'changes'> & { readonly note?: string };

interface JobContractSeed {
  /** Who offers the job, and whom that one looks for. */
  readonly to: string;
  readonly specialty: string;
  readonly by: string;
  readonly daysAgo: number;
  readonly message: string;
  /** What the applicant asks for, where it is not what the post offers. */
  readonly bid?: ContractStep['changes'];
  /** None for an application that is still being written. */
  readonly steps?: readonly Step[];
  /** The client has looked at it. */
  readonly isSeen?: boolean;
  /** Our team has yet to look at it. */
  readonly isHeld?: boolean;
}

const APPLY: Step = { isApplicant: true, changes: { status: 'proposed_by_applicant' } };
const ACCEPT: Step = { isApplicant: true, changes: { status: 'accepted_by_both' } };

export const JOB_CONTRACTS: readonly JobContractSeed[] = [
  {
    to: 'mirelapetrosian',
    specialty: 'Model',
    by: 'odetteverhaeghen',
    daysAgo: 2,
    message:
      'I am in Los Angeles until the end of the month and I get up at five anyway. Your roof series from last year is the reason I write.',
    bid: { currencyMajorPart: 380 },
    steps: [APPLY],
  },
  {
    to: 'mirelapetrosian',
    specialty: 'Model',
    by: 'leilafarrokhanian',
    daysAgo: 2,
    message: 'Linen and wind are what I do best. My agency is fine with the rate.',
    steps: [APPLY],
    isSeen: true,
  },
  {
    to: 'mirelapetrosian',
    specialty: 'Model',
    by: 'valentinaorsobello',
    daysAgo: 3,
    message: 'I would fly in the evening before. Could the flight be part of it?',
    bid: { currencyMajorPart: 450 },
    steps: [
      APPLY,
      {
        isApplicant: false,
        changes: { status: 'offered_by_client', currencyMajorPart: 400 },
        note: 'This is as far as I can go, with a sofa for the night.',
      },
    ],
    isSeen: true,
  },
  {
    to: 'mirelapetrosian',
    specialty: 'Wardrobe Stylist',
    by: 'ingridsolbakkrud',
    daysAgo: 35,
    message: 'Plain colours are the hardest, so yes.',
    steps: [APPLY, { isApplicant: false, changes: { status: 'offered_by_client' } }, ACCEPT],
    isSeen: true,
  },
  {
    to: 'brunocastelhanito',
    specialty: 'Photographer',
    by: 'mirelapetrosian',
    daysAgo: 3,
    message:
      'My grandfather had a pair of these. I would photograph the hands first, then the shoes, and I would bring prints for the grandmother.',
    bid: { currencyMajorPart: 850 },
    steps: [
      APPLY,
      {
        isApplicant: false,
        changes: { status: 'offered_by_client', currencyMajorPart: 780 },
        note: 'She asks whether you like soup. The house pays 780 a day, and the flight.',
      },
    ],
  },
  {
    to: 'rheasantorellis',
    specialty: 'Photographer',
    by: 'mirelapetrosian',
    daysAgo: 1,
    message: 'Three labels, one rail: I like the sound of that.',
  },
  {
    to: 'tallisrow',
    specialty: 'Photographer',
    by: 'mirelapetrosian',
    daysAgo: 9,
    message: 'I am in Los Angeles in spring.',
    steps: [
      APPLY,
      {
        isApplicant: true,
        changes: { status: 'withdrawn_by_applicant' },
        note: 'My dates have changed, sorry.',
      },
    ],
  },
  {
    to: 'tallisrow',
    specialty: 'Photographer',
    by: 'felicitymarchbanks',
    daysAgo: 8,
    message: 'A friend lends me her studio: twenty minutes from your door, with a north window.',
    steps: [APPLY],
  },
  {
    to: 'maisoncorvelle',
    specialty: 'Model',
    by: 'odetteverhaeghen',
    daysAgo: 2,
    message: 'I walked for you two years ago and still fit the coat.',
    steps: [APPLY, { isApplicant: false, changes: { status: 'offered_by_client' } }],
  },
  {
    to: 'jonahtredwick',
    specialty: 'Photographer',
    by: 'wrenashdownley',
    daysAgo: 4,
    message: 'I have shot concerts from behind the drums. Nobody ever noticed me.',
    bid: { currencyMajorPart: 45 },
    steps: [APPLY],
  },
  // Who has just joined waits for our team.
  {
    to: 'maisoncorvelle',
    specialty: 'Model',
    by: 'ottaviasemprevivo',
    daysAgo: 1,
    message: 'I have just moved to Milan, and I am in Los Angeles all of next month.',
    steps: [APPLY],
    isHeld: true,
  },
];
