/*
 * Draws Phosphor's solid loudspeaker with sound waves, the counterpart of MutedOnIcon's slashed
 * one.
 */
import { SpeakerSimpleHighIcon as SpeakerSimpleHigh } from 'phosphor-react-native/src/icons/SpeakerSimpleHigh';

import type { IconProps } from './iconProps';

export function MutedOffIcon({ size = 24, color }: IconProps) {
  return <SpeakerSimpleHigh color={color} size={size} weight="fill" />;
}
