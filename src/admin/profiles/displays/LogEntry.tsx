import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface LogEntryProps {
  readonly heading: string;
  readonly date: number;
  readonly children?: ReactNode;
}

/** What is in a log, in full. */
export function LogEntry({ heading, date, children }: LogEntryProps) {
  return (
    <View style={styles.entry}>
      <Text>
        <Text weight={600}>{heading}</Text>
        {'  '}
        <LogTime date={date} />
      </Text>
      {children}
    </View>
  );
}

/** The same in a few words. */
export function LogOverview({ heading, date, children }: LogEntryProps) {
  return (
    <View>
      <Text weight={600}>{heading}</Text>
      <LogTime date={date} />
      {children}
    </View>
  );
}

export function LogTime({ date }: Pick<LogEntryProps, 'date'>) {
  const { colors } = useTheme();
  return (
    <Text color={colors.semiMuted} size={12}>
      <NiceDate date={date} time />
    </Text>
  );
}

const styles = StyleSheet.create({ entry: { gap: 8, paddingHorizontal: 15, paddingVertical: 12 } });
