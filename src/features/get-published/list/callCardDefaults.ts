import type { CallForWorkCardProps } from '@/features/calls/card/CallForWorkCard';

/** What the cards of a list show, unless the list says otherwise. */
export const CALL_LIST_CARD_DEFAULTS = {
  aspectRatio: 2.5,
  logoWidth: 110,
  logoHeight: 35,
  shadeOpacity: 0.25,
  horizontalAlign: 'left',
  showTitle: true,
  showMedium: true,
  showGenre: true,
  showSocial: true,
  showOnlyOnPelgra: true,
} as const satisfies Partial<CallForWorkCardProps>;

export type CallCardOptions = Omit<CallForWorkCardProps, 'category'>;
