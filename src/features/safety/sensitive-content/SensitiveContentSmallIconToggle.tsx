import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';
import { getTransparentColor } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { useSensitiveContentContext } from './SensitiveContentProvider';
import { SensitiveContentQuickSettingsModal } from './SensitiveContentQuickSettingsModal';

/** Tells whether the member always sees sensitive content, and leads to that choice. */
export function SensitiveContentSmallIconToggle() {
  const { colors } = useTheme();
  const { alwaysShowSensitive } = useSensitiveContentContext();
  const [isChoosing, setIsChoosing] = useState(false);

  return (
    <>
      <Pressable
        accessibilityLabel={t('sensitiveContent')}
        accessibilityRole="button"
        aria-expanded={isChoosing}
        hitSlop={8}
        onPress={() => setIsChoosing(true)}
        style={({ pressed }) => [
          styles.circle,
          {
            backgroundColor: alwaysShowSensitive
              ? colors.invertedBg
              : getTransparentColor(colors.panel3, 128),
          },
          pressed && styles.pressed,
        ]}
      >
        {alwaysShowSensitive ? (
          <SensitiveContentShowingIcon color={colors.invertedFg} size={18} />
        ) : (
          <SensitiveContentIcon color={colors.fgSemiTranslucent} size={18} />
        )}
      </Pressable>
      {isChoosing ? <SensitiveContentQuickSettingsModal onClose={() => setIsChoosing(false)} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  circle: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
  pressed: { opacity: 0.6 },
});
