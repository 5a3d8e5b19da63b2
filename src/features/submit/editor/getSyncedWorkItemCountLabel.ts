import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';

type ImageCounts = Pick<PricingOption, 'minImages' | 'maxImages'>;

/** How many photos are there, and whether that is the number that the option asks for. */
export function getSyncedWorkItemCountLabel(count: number, option?: ImageCounts | null): string {
  const added = t('submitItemsAdded', { count });
  if (option?.maxImages && count > option.maxImages) return `${added} — ${t('tooMany')}`;
  return option && count < option.minImages ? `${added} — ${t('tooFew')}` : added;
}
