export type JobCardSize = 'small' | 'medium' | 'large';

/** How large the texts and the headshot of a card are. */
export const JOB_CARD_SIZES = {
  small: { name: 13, info: 12, title: 15, headshot: 40 },
  medium: { name: 14, info: 13, title: 17, headshot: 40 },
  large: { name: 16, info: 14, title: 20, headshot: 50 },
} as const satisfies Record<JobCardSize, object>;
