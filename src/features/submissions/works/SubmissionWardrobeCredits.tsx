import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import { Gradient } from '@/platform/Gradient';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getWardrobeGroups, type WardrobeGroup } from './getWardrobeGroups';

const SHORT_COUNT = 2;

interface SubmissionWardrobeCreditsProps {
  readonly submission: Pick<Submission, 'workEntries' | 'statusDate'>;
  /** What the list stands on, as "#rrggbb". */
  readonly bg: string;
}

/** What was worn on which works. */
export function SubmissionWardrobeCredits({ submission, bg }: SubmissionWardrobeCreditsProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const groups = getWardrobeGroups(getSubmissionWorks(submission.workEntries, submission.statusDate));
  if (!groups.some(({ text }) => text)) {
    return (
      <Text color={colors.muted} size={14}>
        {t('none')}
      </Text>
    );
  }

  const isCut = groups.length > SHORT_COUNT && !isOpen;
  return (
    <View>
      <View style={styles.groups}>
        {(isCut ? groups.slice(0, SHORT_COUNT) : groups).map((group) => (
          <WardrobeGroupRow group={group} key={group.start} />
        ))}
        {isCut ? <Gradient colors={[getTransparentColor(bg, 0), bg]} style={styles.fade} /> : null}
      </View>
      {isCut ? (
        <Pressable
          accessibilityRole="button"
          hitSlop={10}
          onPress={() => setIsOpen(true)}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <Text color={colors.offFg} size={14} weight={600}>
            {t('showMore')}
          </Text>
          <ChevronDownIcon color={colors.offFg} size={14} />
        </Pressable>
      ) : null}
    </View>
  );
}

function WardrobeGroupRow({ group }: { readonly group: WardrobeGroup }) {
  const { colors } = useTheme();
  const { start, count } = group;
  const text = group.text ?? t('none');
  const numbers = count > 1 ? `${start}–${start + count - 1}` : start;
  return (
    <View accessibilityLabel={`${t('photo')} ${numbers}: ${text}`} accessible style={styles.group}>
      <View style={styles.numbers}>
        <NumberBadge value={start} />
        {count > 1 ? (
          <>
            <Text center size={12} style={styles.dash}>
              -
            </Text>
            <NumberBadge value={start + count - 1} />
          </>
        ) : null}
      </View>
      <Text color={colors.semiMuted} lineHeight={1.3} size={14} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

function NumberBadge({ value }: { readonly value: number }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors.panel3 }]}>
      <Text size={12} weight={500}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: 10 },
  group: { flexDirection: 'row', gap: 10 },
  numbers: { flexDirection: 'row', minWidth: 40 },
  badge: { minWidth: 18, height: 18, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  // Two numbers fill their column, and the texts stand in line.
  dash: { width: 4 },
  text: { flex: 1 },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 50, pointerEvents: 'none' },
  more: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 5, paddingLeft: 50 },
  pressed: { opacity: 0.6 },
});
