import { getFieldChanges } from '@/ui/controls/fieldRules';

import { createJobPost } from '../../../test/jobPosts';
import type { JobPost } from './jobPost';
import { jobPostFields } from './jobPostFields';

const model = { preferGender: 'female', preferAgeMin: 20, preferAgeMax: 25 } as const;
const noAmount = { currencyMajorPart: null, currencyMinorPart: null };

test.each<{ stored: Partial<JobPost>; answer: Partial<JobPost>; clears: Partial<JobPost> }>([
  {
    stored: model,
    answer: { specialtyName: 'Makeup Artist' },
    clears: { preferGender: null, preferAgeMin: null, preferAgeMax: null },
  },
  {
    stored: { maxAcceptedContracts: 1 },
    answer: { jobType: 'scouting' },
    clears: { maxAcceptedContracts: null, rateType: 'negotiable', timeline: null, ...noAmount },
  },
  {
    stored: { jobType: 'scouting', feeDescription: '80 dollars for a portfolio day' },
    answer: { jobType: 'editorial' },
    clears: { feeDescription: null },
  },
  {
    stored: { jobType: 'scouting', maxAcceptedContracts: 10, timeline: 'urgent' },
    answer: { description: 'New faces, all year.' },
    clears: {}, // nobody asked for them before either
  },
  { stored: {}, answer: { isPaid: false }, clears: { rateType: 'negotiable', ...noAmount } },
  { stored: {}, answer: { rateType: 'negotiable' }, clears: noAmount },
  { stored: { rateType: null }, answer: { description: 'Ten looks.' }, clears: {} }, // its sum stays
  {
    stored: { sensitiveContentInvolved: true, contentCategorySlugs: ['artistic-nude', 'fine-art'] },
    answer: { sensitiveContentInvolved: false },
    clears: { contentCategorySlugs: ['fine-art'] },
  },
])('$answer after $stored clears $clears', ({ stored, answer, clears }) => {
  expect(getFieldChanges(jobPostFields, createJobPost(stored), answer)).toEqual({ ...answer, ...clears });
});
