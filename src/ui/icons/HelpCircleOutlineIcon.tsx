import { QuestionIcon } from 'phosphor-react-native/src/icons/Question';

import type { IconProps } from './iconProps';

export function HelpCircleOutlineIcon({ size = 24, color }: IconProps) {
  return <QuestionIcon color={color} size={size} weight="regular" />;
}
