import type { ThemeColors } from '@/ui/theme/palette';

import type { ContractSituation } from './contractSituation';

/** Words on light buttons, in the colour of the card around them. */
export const ACCEPTED_COLOR = '#22657c';
export const UPDATED_COLOR = '#0d74af';
export const HOT_OFFER_COLOR = '#ab1357';
export const OFFER_COLOR = '#2419a9';
/** Behind what stops a conversation. */
export const NOTICE_BG = '#570327';

/** News that ask for an answer, or for a party, shine; everything else is plain. */
export function getCardGradient(
  situation: ContractSituation,
  colors: ThemeColors,
): readonly [start: string, end: string] | null {
  const { isRejected, isClient, isWithdrawn, isPostClosed, hasOtherLeft, status, isUpdated, isHot } =
    situation;
  if (isRejected) return null;
  if (status === 'accepted_by_both') return ['#745ad5', colors.jobPayment];
  if (isWithdrawn || isPostClosed || hasOtherLeft) return null;
  if (isClient && isUpdated) return ['#028cdb', '#8bd1f9'];
  if (isClient || status !== 'offered_by_client') return null;
  return isHot
    ? [colors.eliteBadgeGradStart, colors.eliteBadgeGradEnd]
    : [colors.primaryGradMutedStart, colors.primaryGradMutedEnd];
}
