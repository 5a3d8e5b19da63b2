import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { isCategoryClosed } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Deadline, DecisionDate, ExclusivityDays, ExpectedPubDate } from './callDates';
import { CallInfoRow } from './CallInfoRow';

/** When a call closes, decides and publishes. */
export function CallForWorkImportantDates({ category }: { readonly category: SubmissionCategory }) {
  const { colors, isMobile } = useTheme();
  const truncate = isMobile === true;
  const { closeDate, exclusivityRequired, exclusivityReleaseDays } = category;
  const isClosed = useAsTimePasses(() => isCategoryClosed(category));
  return (
    <View style={styles.rows}>
      <CallInfoRow label={t('deadline')}>
        <Deadline closeDate={closeDate} isClosed={isClosed} truncate={truncate} />
      </CallInfoRow>
      <CallInfoRow label={t('decisionDate')}>
        <DecisionDate autoRejectDays={category.autoRejectDays} truncate={truncate} />
      </CallInfoRow>
      <CallInfoRow label={t('publishDate')}>
        <ExpectedPubDate
          expectedDaysUntilPublished={category.expectedDaysUntilPublished}
          expectedPublicationDate={category.expectedPublicationDate}
          truncate={truncate}
        />
      </CallInfoRow>
      <CallInfoRow label={t('exclusivity')}>
        <ExclusivityDays
          closeDate={closeDate}
          exclusivityReleaseDays={exclusivityReleaseDays}
          exclusivityRequired={exclusivityRequired}
          truncate={truncate}
        />
      </CallInfoRow>
      <Text color={colors.muted} size={12}>
        {t('timeframesMayChange')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8 } });
