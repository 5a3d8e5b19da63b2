import { createCall } from '../../../test/orgs';
import type { PricingOption, PricingOptionFeature } from './pricingOption';
import {
  getActiveAndRetiredPricingOptions,
  getAdvertisingOptions,
  getContributionOptions,
  getFixedPricingOptions,
  isPricingOptionPayForPlacement,
  sortPricingOptions,
} from './pricingOptionRules';

/** A record as a call's own page gets it: much may be missing. */
function createOption(option: Partial<PricingOption>): PricingOption {
  return {
    id: 1,
    price: '22',
    ownerId: 70,
    refundPolicyConfirmed: true,
    features: [],
    ...option,
  } as PricingOption;
}

function createFeature(title: string, { priority = false, approved = true } = {}): PricingOptionFeature {
  const featureType = { id: 1, title, priority, approved };
  return { id: 1, pricingOptionId: 1, featureType, priorityTimeframeHours: null };
}
const cover = createFeature('front cover');
const copy = createFeature('hard copy included');
const quick = createFeature('priority publishing', { priority: true });

test.each<Partial<PricingOption> & { sells: boolean }>([
  { price: '19.99', features: [cover], sells: false },
  { price: 25, features: [], sells: true },
  { features: [], sells: false },
  { features: [cover, quick], sells: true },
  { features: [cover, quick], pricingOptionTypeStr: 'priority', sells: false },
  { features: [cover, copy], sells: true },
  { features: [copy], sells: false },
  { features: [createFeature('our own', { approved: false })], sells: false },
])('an option of $price with $features.length features sells a place: $sells', ({ sells, ...option }) => {
  expect(isPricingOptionPayForPlacement(createOption(option))).toBe(sells);
});

test('who says what an option is, is believed', () => {
  const options = [
    createOption({ id: 1, price: 100, payForPlacement: false }),
    createOption({ id: 2, price: 0, payForPlacement: true }),
    createOption({ id: 3, price: 100, payForPlacement: null }),
    createOption({ id: 4, price: 100 }),
  ];
  expect(getAdvertisingOptions(options).map(({ id }) => id)).toEqual([2, 3]);
  expect(getContributionOptions(options).map(({ id }) => id)).toEqual([1, 4]);
});

test("a call's options are completed from the call, and the call stays as it is", () => {
  const { refundPolicyConfirmed: _, ...short } = createOption({ id: 9 });
  const call = createCall({
    autoRejectDays: 3,
    pricingOptions: [createOption({ maxImages: 4 }), short as PricingOption],
  });
  const [option, ...others] = getFixedPricingOptions(call);
  expect(others).toEqual([]);
  expect(option).toMatchObject({
    minImages: 1,
    maxImages: 4,
    isCustomImageNum: true,
    payForPlacement: null,
    createdById: 70,
    decisionTimeframeHours: 336,
    refundPolicyStr: 'not_refundable',
  });
  expect(call.pricingOptions?.[0]).not.toHaveProperty('minImages');

  const own = { ...call, summary: null, dateCreated: 1, creator: call.owner, ownerId: 70 };
  expect(getFixedPricingOptions(own)[0]?.decisionTimeframeHours).toBe(72);
});

test('the cheapest come first, and what everybody may choose before what only pros may', () => {
  const options = [
    createOption({ id: 1, price: '10.00' }),
    createOption({ id: 5, price: '5.00' }),
    createOption({ id: 2, price: '0.00', minProfileLevel: 'pro' }),
    createOption({ id: 4, price: '0.00' }),
    createOption({ id: 3, price: '0.00' }),
  ];
  expect(sortPricingOptions(options).map(({ id }) => id)).toEqual([3, 4, 2, 5, 1]);
});

test('an option retires from one call only', () => {
  const use = { pricingOptionId: 1, dateDeleted: 5 };
  const option = createOption({ categoryPricingOptions: [{ ...use, categoryId: 7 }] });
  expect(getActiveAndRetiredPricingOptions([option], 7)).toEqual([[], [option]]);
  expect(getActiveAndRetiredPricingOptions([option], 8)).toEqual([[option], []]);
});
