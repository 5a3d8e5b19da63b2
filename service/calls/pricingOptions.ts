import { approvedPricingOptionFeatureTypes } from '@/core/vocabulary/enums';
import type { PricingOption, PricingOptionFeatureType } from '@/domain/calls/pricingOption';

import type { Db } from '../db';
import type { StoredCall } from './calls';

/** Options that calls no longer offer, by call: what was submitted under them keeps its terms. */
export const retiredOptions = (_db: Db) => new Map<number, PricingOption[]>();

/** An option that a call offers, or once did. */
export const findOption = (db: Db, { id, pricingOptions = [] }: StoredCall, optionId: unknown) =>
  [...pricingOptions, ...(db.get(retiredOptions).get(id) ?? [])].find((option) => option.id === optionId) ??
  null;

/** Options without counts of their own ask for what their call does; standard ones are answered in its time. */
export function followCall(before: StoredCall, { pricingOptions = [], ...now }: StoredCall): PricingOption[] {
  const { minImages, maxImages, autoRejectDays } = now;
  const isNewTime = autoRejectDays !== before.autoRejectDays && autoRejectDays > 0;
  return pricingOptions.map((option) => ({
    ...option,
    ...(!option.isCustomImageNum && { minImages, maxImages }),
    ...(isNewTime &&
      option.pricingOptionTypeStr === 'standard' && { decisionTimeframeHours: autoRejectDays * 24 }),
  }));
}

/** What magazines can promise to those whom they accept; their own come after ours. */
export function featureTypes(_db: Db): PricingOptionFeatureType[] {
  return Object.values(approvedPricingOptionFeatureTypes).map((title, index) => ({
    id: index + 1,
    title,
    priority: title.startsWith('priority'),
    approved: true,
    description: null,
    medium: 'all',
  }));
}
