import { toTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';

/** What an option gives its buyer, line by line. */
export function getOptionLines(option: PricingOption): string[] {
  const { pricingOptionTypeStr, decisionTimeframeHours, features = [] } = option;
  const review = t(pricingOptionTypeStr === 'standard' ? 'standardReview' : 'priorityReview');
  return [
    decisionTimeframeHours ? `${review}: ${getTimeText(decisionTimeframeHours)}` : review,
    getImageLine(option),
    ...features.map(({ featureType, priorityTimeframeHours: hours }) => {
      const title = toTitleCase(featureType.title);
      return hours ? `• ${title} : ${getTimeText(hours)}` : `• ${title}`;
    }),
  ].filter((line) => line !== null);
}

/** Whether the money comes back; null where that is not known, or nothing was paid. */
export function getRefundLine({
  pricingOption,
  amountPaid,
}: Pick<Submission, 'pricingOption' | 'amountPaid'>): string | null {
  if (!pricingOption?.refundPolicyConfirmed || !(Number(amountPaid) > 0)) return null;
  return t(pricingOption.refundPolicyStr === 'refund_if_rejected' ? 'refundedIfRejected' : 'notRefundable');
}

const getTimeText = (hours: number) =>
  hours > 72 ? t('countDays', { days: hours / 24 }) : t('countHours', { hours });

function getImageLine({ minImages, maxImages }: PricingOption): string | null {
  const least = minImages || 0;
  if (!least && !maxImages) return null;
  if (maxImages > 1 && least <= 1) return t('upToMaxImages', { maxImages });
  return maxImages
    ? t('minMaxImages', { minImages: least, maxImages })
    : t('orMoreImages', { minImages: least });
}
