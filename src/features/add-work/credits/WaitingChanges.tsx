import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useSubjectLabels } from '@/ui/controls/subject';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { WaitingChange } from './useCreditRequests';

interface WaitingChangesProps {
  readonly changes: readonly WaitingChange[];
  readonly onLetGo: (change: WaitingChange) => void;
}

/** The changes that got lost on the way: they go out with the photos, unless the member thinks better of it. */
export function WaitingChanges({ changes, onLetGo }: WaitingChangesProps) {
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  return changes.map((change) => (
    <SlideIn key={change.name} style={styles.row}>
      <View style={styles.words}>
        <Text color={colors.fg} numberOfLines={2} size={14} weight={600}>
          {change.person}
        </Text>
        <Text color={colors.mutedText} size={13}>
          {change.deed}
        </Text>
      </View>
      <View style={styles.button}>
        <SimpleButton
          accessibilityLabel={labelOf(`${t('cancel')}: ${change.deed}, ${change.person}`)}
          height={32}
          onPress={() => onLetGo(change)}
          style="outline"
          textSize={14}
        >
          {t('cancel')}
        </SimpleButton>
      </View>
    </SlideIn>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingVertical: 6 },
  words: { flex: 1, gap: 2 },
  button: { width: 90 },
});
