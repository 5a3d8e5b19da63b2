import type { TextKey } from '@/core/texts/texts';
import type { ProfileModelDigital } from '@/domain/profile/profile';

/** What each shot of a model card is called. */
export const DIGITAL_LABELS = {
  intro_video: 'digitalIntro',
  walk_video: 'digitalWalk',
  headshot: 'digitalHeadshot',
  full_body: 'digitalFullBody',
  half_turn: 'digitalHalfTurn',
  three_quarter_turn: 'digitalThreeQuarterTurn',
} as const satisfies Record<ProfileModelDigital['shotType'], TextKey>;
