import { StyleSheet, View } from 'react-native';

import { getCleanName } from '@/domain/profile/profileNames';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import type { InviteShare } from '@/features/network/invite';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const MARK_SIZE = 20;

export interface UnverifiedCreditsListProps {
  readonly unverifiedCredits: readonly AggregatedCredit[];
  readonly lastShare: InviteShare | null;
  readonly lastShareStale: boolean;
}

/** Who is still to confirm a credit: marked as open, or as asked. */
export function UnverifiedCreditsList(props: UnverifiedCreditsListProps) {
  const { unverifiedCredits, lastShare, lastShareStale } = props;
  const { colors } = useTheme();
  const alertColor = colors.inlineAlertTextFg;

  return (
    <View style={[styles.list, lastShare ? null : [styles.framed, { borderColor: alertColor }]]}>
      {unverifiedCredits.map(({ creditedProfile, specialtyNames }) => (
        <View key={creditedProfile.id} style={styles.row}>
          {lastShare ? (
            <ClockIcon color={lastShareStale ? alertColor : colors.mutedText} size={MARK_SIZE} />
          ) : (
            <View style={[styles.mark, { backgroundColor: alertColor }]}>
              <Text
                aria-hidden
                center
                color={colors.invertedFg}
                maxFontSizeMultiplier={1}
                size={13}
                weight={700}
              >
                ?
              </Text>
            </View>
          )}
          <Text numberOfLines={1} size={13} style={styles.name}>
            {getCleanName(creditedProfile.fullName)}
            {'\u00a0\u00a0'}
            <Text color={colors.mutedText}>{specialtyNames.join(', ')}</Text>
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, marginBottom: 15, borderWidth: 1, borderRadius: 10, borderColor: 'transparent' },
  framed: { padding: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE / 2,
    justifyContent: 'center',
  },
  name: { flex: 1 },
});
