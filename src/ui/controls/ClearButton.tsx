import { t } from '@/core/texts/translations';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useTheme } from '@/ui/theme/themes';

import { IconButton } from './IconButton';

interface ClearButtonProps {
  readonly onPress?: () => void;
  readonly size?: number;
  readonly color?: string;
}

/** The small X that empties a field. */
export function ClearButton({ onPress, size = 16, color }: ClearButtonProps) {
  const { colors } = useTheme();
  return (
    <IconButton
      color={color ?? colors.semiMuted}
      hitSlop={15}
      icon={XThinIcon}
      label={t('clear')}
      onPress={onPress}
      size={size}
      tabIndex={-1}
    />
  );
}
