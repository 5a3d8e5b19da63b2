import { DownloadSimpleIcon as DownloadSimple } from 'phosphor-react-native/src/icons/DownloadSimple';

import type { IconProps } from './iconProps';

export function DownloadIcon({ size = 24, color }: IconProps) {
  return <DownloadSimple color={color} size={size} weight="regular" />;
}
