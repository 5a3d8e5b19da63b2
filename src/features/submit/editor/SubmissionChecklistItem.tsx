import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export type DoneState = 'complete' | 'partiallyComplete' | 'incomplete';

interface SubmissionChecklistItemProps {
  readonly doneState: DoneState;
  readonly label: string;
  readonly secondaryLabel?: string | null;
  readonly secondaryError?: string | null;
}

/** One thing that the submission needs, and how far it is. */
export function SubmissionChecklistItem(props: SubmissionChecklistItemProps) {
  const { doneState, label, secondaryLabel, secondaryError } = props;
  const { colors } = useTheme();
  const isComplete = doneState === 'complete';
  const isIncomplete = doneState === 'incomplete';
  const fill = isComplete ? colors.successText : colors.veryMuted;

  return (
    <View style={styles.row}>
      <View
        accessibilityLabel={isComplete ? t('done') : undefined}
        accessibilityRole={isComplete ? 'image' : undefined}
        style={[
          styles.circle,
          isIncomplete ? { borderColor: colors.muted } : { backgroundColor: fill, borderColor: fill },
        ]}
      >
        {isIncomplete ? null : <CheckThickIcon color={colors.defaultButtonFg} size={14} />}
      </View>
      <View style={styles.texts}>
        <Text color={isComplete ? colors.successText : colors.fg} lineHeight={1.3} size={16} weight={500}>
          {label}
        </Text>
        {secondaryLabel ? (
          <Text color={colors.mutedText} size={12}>
            {secondaryLabel}
          </Text>
        ) : null}
        {secondaryError ? (
          <View style={!isIncomplete && styles.faint}>
            <Text color={colors.failText} size={12}>
              {secondaryError}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 4, paddingTop: 2 },
  faint: { opacity: 0.6 },
});
