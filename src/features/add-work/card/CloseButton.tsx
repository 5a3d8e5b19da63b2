import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { useSubjectLabels } from '@/ui/controls/subject';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';

/** Takes a photo out of its set. It lies over the photo, in any theme. */
export function CloseButton({ size, onPress }: { readonly size: number; readonly onPress: () => void }) {
  const labelOf = useSubjectLabels();
  return (
    <IconButton
      bg={getTransparentColor(darkColors.bg, 160)}
      box={size}
      color={darkColors.offFg}
      icon={XThinIcon}
      label={labelOf(t('remove'))}
      onPress={onPress}
      size={size < 26 ? 11 : 12}
    />
  );
}
