import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ColumnProps, MergeComparison } from '../mergeComparison';

interface ComparisonRowProps extends MergeComparison {
  readonly label: string;
  /** Above the columns on a phone, beside them elsewhere, unless the row says so. */
  readonly labelPosition?: 'top' | 'left';
  readonly contentComponent: ComponentType<ColumnProps>;
  readonly bg?: string;
}

/** One fact about both profiles: the one to keep on the left. */
export function ComparisonRow(props: ComparisonRowProps) {
  const { label, labelPosition, contentComponent: Content, bg, ...comparison } = props;
  const { source, destination, sourceAdminInfo, destAdminInfo } = comparison;
  const { colors } = useTheme();
  const isMobile = isMobileWidth(useWindowDimensions().width);
  const isOnTop = (labelPosition ?? (isMobile ? 'top' : 'left')) === 'top';
  return (
    <View
      style={[
        styles.row,
        !isOnTop && styles.beside,
        { backgroundColor: bg, borderBottomColor: colors.divider },
      ]}
    >
      <Text color={colors.semiMuted} size={13} style={isOnTop ? null : styles.label} weight={500}>
        {label}
      </Text>
      <View style={[styles.columns, !isOnTop && styles.grow]}>
        <View key={`kept/${destination.slug}`} style={styles.column}>
          <Content {...comparison} adminInfo={destAdminInfo} isKept profile={destination} />
        </View>
        <View key={`merged/${source.slug}`} style={styles.column}>
          <Content {...comparison} adminInfo={sourceAdminInfo} isKept={false} profile={source} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6, paddingHorizontal: 15, paddingVertical: 12, borderBottomWidth: 1 },
  beside: { flexDirection: 'row', gap: 0 },
  label: { width: 200, paddingRight: 15 },
  columns: { flexDirection: 'row', gap: 15 },
  grow: { flex: 1 },
  column: { flex: 1, minWidth: 0 },
});
