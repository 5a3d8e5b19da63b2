import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { getTransparentColor } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

interface WorkDetailNavArrowsProps {
  readonly containerHeight: number;
  readonly onPrevious: () => void;
  readonly onNext: () => void;
}

/** Step from work to work where nobody swipes. */
export function WorkDetailNavArrows({ containerHeight, onPrevious, onNext }: WorkDetailNavArrowsProps) {
  return (
    <View style={[styles.arrows, { top: containerHeight / 2 - 140 }]}>
      <Arrow label={t('previousPhoto')} onPress={onPrevious} />
      <Arrow isDown label={t('nextPhoto')} onPress={onNext} />
    </View>
  );
}

interface ArrowProps {
  readonly isDown?: boolean;
  readonly label: string;
  readonly onPress: () => void;
}

function Arrow({ isDown, label, onPress }: ArrowProps) {
  const { colors } = useTheme();
  return (
    <IconButton
      bg={getTransparentColor(colors.panel3, 100)}
      box={56}
      icon={ChevronUpIcon}
      label={label}
      onPress={onPress}
      style={isDown && styles.down}
    />
  );
}

const styles = StyleSheet.create({
  arrows: { position: 'absolute', left: 15, gap: 10 },
  down: { transform: [{ rotate: '180deg' }] },
});
