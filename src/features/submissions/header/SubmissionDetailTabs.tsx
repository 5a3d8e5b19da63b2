import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useRouter } from '@/navigation/router';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export type SubmissionTab = 'chat' | 'detail';

interface SubmissionDetailTabsProps {
  readonly height: number;
  readonly selectedTab: SubmissionTab;
}

/** Leads from the chat about a submission to its works and details, and back. */
export function SubmissionDetailTabs({ height, selectedTab }: SubmissionDetailTabsProps) {
  const { colors } = useTheme();
  const { replaceParams } = useRouter();

  const renderTab = (tab: SubmissionTab) => {
    const isSelected = tab === selectedTab;
    return (
      <Pressable
        accessibilityRole="tab"
        aria-selected={isSelected}
        hitSlop={{ top: 4, bottom: 4 }}
        onPress={() => replaceParams({ tab })}
        style={[styles.tab, { backgroundColor: isSelected ? colors.bg : colors.panel1 }]}
      >
        <Text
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
    <View style={[styles.area, { height }]}>
      <View accessibilityRole="tablist" style={[styles.switch, { backgroundColor: colors.panel1 }]}>
        {renderTab('chat')}
        {renderTab('detail')}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center' },
  switch: { flexDirection: 'row', width: 240, height: 32, borderRadius: 16, padding: 2 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
});
