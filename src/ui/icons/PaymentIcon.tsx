/*
 * Draws Phosphor's dollar sign in bold, with the caller's size and colour.
 */
import { CurrencyDollarIcon } from 'phosphor-react-native/src/icons/CurrencyDollar';

import type { IconProps } from './iconProps';

export function PaymentIcon({ size = 24, color }: IconProps) {
  return <CurrencyDollarIcon color={color} size={size} weight="bold" />;
}
