import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import type { IconProps } from '@/ui/icons/iconProps';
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
      <Arrow icon={ChevronUpIcon} label={t('previousPhoto')} onPress={onPrevious} />
      <Arrow icon={ChevronDownIcon} label={t('nextPhoto')} onPress={onNext} />
    </View>
  );
}

interface ArrowProps {
  readonly icon: ComponentType<IconProps>;
  readonly label: string;
  readonly onPress: () => void;
}

function Arrow({ icon: Icon, label, onPress }: ArrowProps) {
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
      <Icon color={colors.fg} size={24} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  arrows: { position: 'absolute', left: 15, gap: 10 },
  arrow: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
