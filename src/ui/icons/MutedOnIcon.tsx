/*
 * Draws Phosphor's solid loudspeaker with a slash, in the same weight as MutedOffIcon's.
 */
import { SpeakerSimpleSlashIcon as SpeakerSimpleSlash } from 'phosphor-react-native/src/icons/SpeakerSimpleSlash';

import type { IconProps } from './iconProps';

export function MutedOnIcon({ size = 24, color }: IconProps) {
  return <SpeakerSimpleSlash color={color} size={size} weight="fill" />;
}
