import { getDefaultValues } from '@/features/publisher/options/form/optionDraft';

import { createCall } from '../../../../../test/orgs';
import { prepareNewPricingOption, STARTING_POINTS } from './newPricingOption';

test('only a priority option is not answered in the time of its call', () => {
  const call = createCall({ autoRejectDays: 30 });
  const hours = STARTING_POINTS.map(({ option }) => {
    const { pricingOptionTypeStr, decisionTimeframeHours } = getDefaultValues(
      call,
      prepareNewPricingOption(option, call),
    );
    return [pricingOptionTypeStr, decisionTimeframeHours];
  });
  expect(hours).toEqual([
    ['standard', 720],
    ['priority', 72],
    ['standard', 720],
  ]);
});
