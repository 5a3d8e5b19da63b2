import { StyleSheet, View } from 'react-native';

import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { JobPost } from '@/domain/jobs/jobPost';
import { CalendarIcon } from '@/ui/icons/CalendarIcon';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { getJobPostDates, type JobPostDate } from './jobPostDates';

interface JobPostDatesTimelineProps {
  readonly post: JobPost;
  /** The client learns why nobody asked for the dates. */
  readonly isClient: boolean;
  /** When a draft is going to open. */
  readonly scheduledOpenDate?: number | null;
}

/** When applications open and close, and when the client decides. */
export function JobPostDatesTimeline({ post, isClient, scheduledOpenDate }: JobPostDatesTimelineProps) {
  const { colors } = useTheme();
  const isList = useHasLargeText(); // three have no room side by side
  const line = isList ? null : <View style={[styles.line, { backgroundColor: colors.darkDivider }]} />;
  const [open, close, decision] = getJobPostDates(post, scheduledOpenDate ?? null);

  return (
    <View>
      <Heading lineHeight={1.4}>{t('dates')}</Heading>
      <View style={isList ? styles.list : styles.row}>
        <TimelineDate {...open} isInList={isList} />
        {line}
        <TimelineDate {...close} isInList={isList} />
        {line}
        <TimelineDate {...decision} isInList={isList} />
      </View>
      {isClient ? (
        <Text color={colors.muted} lineHeight={1.4} style={styles.note}>
          {t('jobDatesAreAutomatic')}
        </Text>
      ) : null}
    </View>
  );
}

function TimelineDate({ label, date, fallback, isInList }: JobPostDate & { readonly isInList: boolean }) {
  const { colors } = useTheme();
  const isPast = useAsTimePasses(() => date !== null && date < Date.now());
  const color = isPast ? colors.semiMuted : colors.fg;
  const dateColor = isPast ? colors.muted : colors.semiMuted;

  return (
    <View accessible style={isInList ? styles.listed : styles.date}>
      <CalendarIcon color={color} size={20} />
      <Text center={!isInList} color={color} style={isInList && styles.label} weight={500}>
        {isInList ? t(label).replace('\n', ' ') : t(label)}
      </Text>
      <Text center color={dateColor} size={14}>
        {date === null ? fallback : formatLocaleDateTime(date, { month: 'short', day: 'numeric' })}
      </Text>
      {date === null ? null : (
        <Text center color={dateColor} size={11}>
          {formatLocaleDateTime(date, { hour: 'numeric', minute: 'numeric' })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 20 },
  line: { flex: 1, height: 1 },
  list: { gap: 15, marginTop: 20 },
  listed: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  label: { flex: 1 },
  date: { alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 95 },
  note: { marginTop: 30, paddingHorizontal: 10 },
});
