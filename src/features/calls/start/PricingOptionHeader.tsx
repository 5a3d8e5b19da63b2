import { StyleSheet, View } from 'react-native';

import { hoursOrDays } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { PriorityReviewIcon } from '@/ui/icons/PriorityReviewIcon';
import { StandardReviewIcon } from '@/ui/icons/StandardReviewIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

type ResponseTime = Pick<PricingOption, 'pricingOptionTypeStr' | 'decisionTimeframeHours'>;

/** How soon the publisher answers. */
export function PricingOptionHeader({ option }: { readonly option: ResponseTime }) {
  const { pricingOptionTypeStr, decisionTimeframeHours } = option;
  const { colors } = useTheme();
  const isPriority = pricingOptionTypeStr === 'priority';
  const ReviewIcon = isPriority ? PriorityReviewIcon : StandardReviewIcon;
  return (
    <View style={styles.row}>
      <Text color={colors.semiMuted} size={12} style={styles.kind} weight={600}>
        {(isPriority ? t('priorityResponse') : t('standardResponse')).toUpperCase()}
      </Text>
      {decisionTimeframeHours ? (
        <>
          <ReviewIcon color={colors.semiMuted} size={22} />
          <Text color={colors.semiMuted} size={14} weight={500}>
            {hoursOrDays(decisionTimeframeHours, true)}
          </Text>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 22 },
  kind: { flex: 1 },
});
