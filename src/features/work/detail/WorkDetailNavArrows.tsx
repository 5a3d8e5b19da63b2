import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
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
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.arrow,
        { backgroundColor: getTransparentColor(colors.panel3, 100) },
        pressed && styles.pressed,
      ]}
    >
      <View style={isDown && styles.down}>
        <ChevronUpIcon color={colors.fg} size={24} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  arrows: { position: 'absolute', left: 15, gap: 10 },
  arrow: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  down: { transform: [{ rotate: '180deg' }] },
  pressed: { opacity: 0.6 },
});
