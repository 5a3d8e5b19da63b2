import { StyleSheet, View } from 'react-native';

import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from '../displays/AdminPanel';
import { type BotReview, getBotReviewHeading, hasFailed } from './botReview';

export function BotReviewEntry({ entry }: { readonly entry: BotReview }) {
  const { colors } = useTheme();
  return (
    <View style={styles.entry}>
      <Text>
        <Text weight={600}>{getBotReviewHeading(entry)}</Text>
        {'  '}
        <Text color={colors.semiMuted} size={12}>
          <NiceDate date={entry.dateCreated} time />
        </Text>
      </Text>
      <AdminPanel>
        <Text color={colors.semiMuted} lineHeight={1.4}>
          {hasFailed(entry) ? entry.statusText : entry.review}
        </Text>
      </AdminPanel>
    </View>
  );
}

const styles = StyleSheet.create({ entry: { gap: 8, paddingHorizontal: 15, paddingVertical: 12 } });
