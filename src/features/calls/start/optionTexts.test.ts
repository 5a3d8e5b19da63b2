import type { PricingOptionFeature } from '@/domain/calls/pricingOption';

import { createPricingOption } from '../../../../test/submissions';
import { getFeatureText, getImageCountText, sortFeatures } from './optionTexts';
import { splitAdvertisingOptions } from './splitAdvertisingOptions';

test.each([
  [3, 3, '3 images'],
  [1, 1, '1 image'],
  [2, 0, '2 or more images'],
  [0, 5, '0–5 images'],
  [0, 0, 'No images'],
])('from %i to %i: %s', (minImages, maxImages, text) => {
  expect(getImageCountText({ minImages, maxImages })).toBe(text);
});

test('what is done by a certain time stands last', () => {
  const create = (title: string, priority: boolean, priorityTimeframeHours: number | null = null) =>
    ({ featureType: { title, priority }, priorityTimeframeHours }) as PricingOptionFeature;
  const features = [
    create('front cover', true, 48),
    create('social post', false),
    create('interview', false),
  ];
  expect(sortFeatures(features).map(getFeatureText)).toEqual([
    'Interview',
    'Social Post',
    'Front Cover: 48h',
  ]);
});

test('an option that the call withdrew stays for who chose it, once', () => {
  const [kept, paid] = [createPricingOption(), createPricingOption({ id: 2, payForPlacement: true })];
  const use = { categoryId: 5, pricingOptionId: 3, dateDeleted: 1000 };
  const retired = createPricingOption({ id: 3, categoryPricingOptions: [use] });
  const getIds = (...params: Parameters<typeof splitAdvertisingOptions>) =>
    splitAdvertisingOptions(...params).map((group) => group.map(({ id }) => id));
  expect(getIds([kept, paid], retired, 5)).toEqual([[1, 3], [2]]);
  expect(getIds([retired, kept], retired, 5)).toEqual([[1, 3], []]);
  expect(getIds([kept, paid], kept, 5)).toEqual([[1], [2]]);
});
