import type { ComponentType } from 'react';

import { IconButton } from '@/ui/controls/IconButton';
import type { IconProps } from '@/ui/icons/iconProps';
import { useTheme } from '@/ui/theme/themes';

export interface JobSortingButtonProps {
  readonly active: boolean;
  readonly onPress?: () => void;
  readonly size?: number;
  /** Whose application it is, where several stand in a list. */
  readonly name?: string;
}

interface LabeledButtonProps extends JobSortingButtonProps {
  readonly icon: ComponentType<IconProps>;
  readonly label: string;
}

/** A round button that stays filled while its choice stands. */
export function JobSortingButton({ active, onPress, size = 48, icon, label, name }: LabeledButtonProps) {
  const { colors } = useTheme();
  return (
    <IconButton
      aria-pressed={active}
      bg={active ? colors.invertedBg : colors.bgSemiTransparent}
      box={size}
      color={active ? colors.invertedFg : colors.fg}
      icon={icon}
      label={name ? `${label}: ${name}` : label}
      onPress={onPress}
      size={(size * 5) / 12}
      style={{ borderWidth: 1, borderColor: active ? 'transparent' : colors.fgMutedTranslucent }}
    />
  );
}
