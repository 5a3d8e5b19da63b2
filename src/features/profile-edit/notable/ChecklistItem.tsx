import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ChecklistItemProps {
  readonly isDone: boolean;
  readonly label: string;
  readonly secondaryLabel?: string;
  /** What there is to do; it stays when it is done. */
  readonly children: ReactNode;
}

export function ChecklistItem({ isDone, label, secondaryLabel, children }: ChecklistItemProps) {
  const { colors } = useTheme();
  const mark = isDone
    ? { backgroundColor: colors.successText, borderColor: colors.successText }
    : { borderColor: colors.muted };

  return (
    <View style={[styles.item, { borderColor: colors.darkDivider }]}>
      <View accessibilityLabel={isDone ? `${label}: ${t('done')}` : label} accessible style={styles.head}>
        <View style={[styles.mark, mark]}>
          {isDone ? <CheckThinIcon color={colors.defaultButtonFg} size={14} /> : null}
        </View>
        <View style={styles.words}>
          <Text color={isDone ? colors.successText2 : colors.fg} size={16} weight={500}>
            {label}
          </Text>
          {secondaryLabel ? (
            <Text color={colors.semiMuted} size={14}>
              {secondaryLabel}
            </Text>
          ) : null}
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    gap: 30,
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 30,
    borderWidth: 1,
    borderRadius: 10,
  },
  head: { flexDirection: 'row', gap: 10 },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  words: { flex: 1, gap: 2, paddingTop: 3 },
});
