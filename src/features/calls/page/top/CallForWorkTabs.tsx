import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

export type CallForWorkTab = 'guidelines' | 'options';

interface CallForWorkTabsProps {
  readonly selectedTab: CallForWorkTab;
  readonly onGuidelines: () => void;
  readonly onOptions: () => void;
}

/** Switches between what a call asks for and the ways to submit to it. */
export function CallForWorkTabs({ selectedTab, onGuidelines, onOptions }: CallForWorkTabsProps) {
  const { colors } = useTheme();
  const width = 240 * useTextScale();
  const half = (tab: CallForWorkTab, onPress: () => void) => {
    const isSelected = tab === selectedTab;
    return (
      <Pressable
        accessibilityRole="tab"
        aria-selected={isSelected}
        hitSlop={{ top: 4, bottom: 4 }}
        onPress={onPress}
        style={[styles.half, { backgroundColor: isSelected ? colors.bg : colors.panel1 }]}
      >
        <Text
          center
          color={isSelected ? colors.fg : colors.muted}
          numberOfLines={1}
          size={14}
          weight={isSelected ? 600 : 500}
        >
          {t(tab)}
        </Text>
      </Pressable>
    );
  };
  return (
    <View style={styles.bar}>
      <View accessibilityRole="tablist" style={[styles.pill, { width, borderColor: colors.darkDivider }]}>
        {half('guidelines', onGuidelines)}
        <View style={{ width: 1, backgroundColor: colors.darkDivider }} />
        {half('options', onOptions)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 40, alignItems: 'center', paddingHorizontal: 15 },
  pill: {
    maxWidth: '100%',
    flex: 1,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 24,
    overflow: 'hidden',
  },
  half: { flex: 1, justifyContent: 'center', paddingVertical: 5, paddingHorizontal: 10 },
});
