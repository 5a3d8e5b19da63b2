import { createCall, vela } from '../../../test/orgs';
import {
  doesCategoryAcceptImages,
  doesCategoryAcceptSubmissions,
  doesCategoryHaveFreeOptions,
  getCategoryContentShareInfo,
  isCategoryClosed,
  isCategoryOpen,
  isDetailedSubmissionCategory,
} from './callRules';
import type { PricingOption } from './pricingOption';
import type { SubmissionCategory } from './submissionCategory';

const NOW = 1_700_000_000_000;
beforeEach(() => vi.setSystemTime(NOW));
afterEach(() => vi.useRealTimers());

test.each<Partial<SubmissionCategory> & { open: boolean; closed: boolean }>([
  { closeDate: null, open: true, closed: false },
  { closeDate: NOW - 1, open: false, closed: true },
  { closeDate: NOW + 1, open: true, closed: false },
  { openDate: NOW + 1, open: false, closed: false },
  { publishedDate: null, open: false, closed: false },
])('a call with $publishedDate $openDate $closeDate is open: $open', ({ open, closed, ...dates }) => {
  const call = createCall(dates);
  expect({ open: isCategoryOpen(call), closed: isCategoryClosed(call) }).toEqual({ open, closed });
});

test.each([
  { takes: true },
  { call: { listingOnly: true }, takes: false },
  { org: { securityLevel: 0 }, takes: false },
  { org: { acceptsSubmissions: false }, takes: false },
  { org: { blockStatus: 'blockedByOther' as const }, takes: false },
])('a call $call of $org takes submissions: $takes', ({ call, org, takes }) => {
  expect(doesCategoryAcceptSubmissions(createCall(call), { ...vela, securityLevel: 30, ...org })).toBe(takes);
});

test('every detail must be there, whatever its value', () => {
  const details = { ownerId: 1, lockOnAccept: false, copyrightOwnerOnly: false };
  expect(isDetailedSubmissionCategory(createCall(details))).toBe(false);
  expect(isDetailedSubmissionCategory(createCall({ ...details, wardrobeCreditsRequired: undefined }))).toBe(
    true,
  );
});

const option = { price: '25.00', proPrice: '0.00', isCustomImageNum: false } as PricingOption;

test.each([
  { pricingOptions: [option], free: false, freeForPros: true },
  { pricingOptions: [{ ...option, proPrice: 0 }], free: false, freeForPros: true },
  { pricingOptions: [{ ...option, price: '0', proPrice: '5.00' }], free: true, freeForPros: false },
  { pricingOptions: undefined, free: false, freeForPros: false },
])('$pricingOptions are free: $free', ({ pricingOptions, free, freeForPros }) => {
  expect(doesCategoryHaveFreeOptions({ pricingOptions }, false)).toBe(free);
  expect(doesCategoryHaveFreeOptions({ pricingOptions }, true)).toBe(freeForPros);
});

test("an option's own image counts apply in place of the call's", () => {
  const own = { ...option, isCustomImageNum: true, minImages: 0, maxImages: 0 };
  expect(doesCategoryAcceptImages(createCall({ pricingOptions: [own] }))).toBe(false);
  expect(doesCategoryAcceptImages(createCall({ pricingOptions: [own, option] }))).toBe(true);
});

test('a shared call names its magazine', () => {
  const call = createCall({ title: 'Summer Issue', slug: 'summer' });
  expect(getCategoryContentShareInfo(call)).toMatchObject({
    contentSlug: 'vela/summer',
    contentUrl: expect.stringMatching(/^https?:.*\/vela\/submissions\/summer$/),
    contentTitle: 'Call for Work: Summer Issue - Vela',
  });
});
