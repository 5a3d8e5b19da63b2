import { Pressable, StyleSheet, View } from 'react-native';

import type { ProfileDupeReport } from '@/features/profile/profileDupe';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { DupeFacts } from '../profiles/duplicates/DupeFacts';
import { toPercent } from '../profiles/duplicates/dupeRules';
import { getMergeVerdict } from './mergeRules';

/** How alike two profiles are, with the reasons on a press. */
export function DupeScore({ report }: { readonly report: ProfileDupeReport }) {
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);
  const { text, color } = getMergeVerdict(report.confidenceScore);
  return (
    <>
      <Pressable accessibilityRole="button" onPress={open} style={styles.badge}>
        <Text center color={colors[color]} size={22} weight={600}>
          {toPercent(report.confidenceScore)}
        </Text>
        <Text center color={colors[color]} size={12} weight={500}>
          {text}
        </Text>
      </Pressable>
      {isOpen ? (
        <ShortModal accessibilityLabel={text} height="auto" onClose={close}>
          <View style={styles.facts}>
            <DupeFacts obstacleColor={colors.muted} obstacles={report.reasonsCantBeMerged} report={report} />
          </View>
        </ShortModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  badge: { minHeight: 44, justifyContent: 'center' },
  facts: { gap: 12, paddingHorizontal: 24, paddingTop: 24, paddingBottom: 40 },
});
