import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSubmissionExpectedPublicationDates } from '../getSubmissionExpectedPublicationDates';

/** The dates of a submission. */
export function SubmissionInfoTable({ submission }: { readonly submission: Submission }) {
  const { colors } = useTheme();
  const { status, autoRejectAfter, decisionDueDate, dateSubmitted, exclusivityReleaseDate } = submission;
  const publication = getSubmissionExpectedPublicationDates(submission);
  const { currentExpectedPublicationDateStart: start, originalExpectedPublicationDate: original } =
    publication;
  const isDecidedByDate = Boolean(autoRejectAfter) && (status === 'submitted' || status === 'rejected');

  return (
    <View style={styles.table}>
      {isDecidedByDate ? (
        <InfoRow label={t('decisionBy')}>
          {decisionDueDate ? formatDateTime(decisionDueDate) : t('tbd')}
        </InfoRow>
      ) : null}
      <InfoRow label={t('dateSubmitted')}>
        {dateSubmitted ? formatDateTime(dateSubmitted) : t('notSubmittedYet')}
      </InfoRow>
      {start ? (
        <InfoRow label={t('estPublication')}>
          {formatDateTime(start)}
          {original ? `\n(${t('originallyDate', { date: formatDateTime(original) })})` : null}
          {status === 'published' ? null : (
            <Text color={colors.muted} size={10}>
              {`\nCan be up to ${publication.publicationAllowedDaysLate} days after. May be sooner for upgraded submissions`}
            </Text>
          )}
        </InfoRow>
      ) : null}
      {exclusivityReleaseDate ? (
        <InfoRow label={t('exclusivityEnds')}>{formatDateTime(exclusivityReleaseDate)}</InfoRow>
      ) : null}
    </View>
  );
}

function InfoRow({ label, children }: { readonly label: string; readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <Text lineHeight={1.4} size={12} style={styles.label} weight={500}>
        {label}
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.4} size={12} style={styles.value}>
        {children}
      </Text>
    </View>
  );
}

const formatDateTime = (date: number) =>
  formatLocaleDateTime(date, {
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });

const styles = StyleSheet.create({
  table: { gap: 10 },
  row: { flexDirection: 'row', gap: 15 },
  label: { width: 100 },
  value: { flex: 1 },
});
