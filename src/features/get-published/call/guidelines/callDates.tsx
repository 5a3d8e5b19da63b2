import { addDays, formatLocaleDateTime, timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { Text, type TextProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const SOON = 2 * 86_400_000;

/** How long a call is still open, once it closes within two days; null before and after. */
function getTimeLeft(closeDate: number | null | undefined): string | null {
  const timeLeft = (closeDate ?? 0) - Date.now();
  return timeLeft > 0 && timeLeft < SOON ? timeAgo({ date: closeDate!, suffix: '' }) : null;
}

interface ShortDates {
  /** Short names of months, for narrow screens. */
  readonly truncate: boolean;
}

function DateText(props: TextProps) {
  const { colors } = useTheme();
  return <Text color={colors.semiMuted} lineHeight={1.4} size={14} {...props} />;
}

interface DeadlineProps extends ShortDates {
  readonly closeDate: number | null | undefined;
  readonly isClosed: boolean;
}

/** Until when a call takes works; the last two days count in hours. */
export function Deadline({ closeDate, isClosed, truncate }: DeadlineProps) {
  const { colors } = useTheme();
  const timeLeft = useAsTimePasses(() => getTimeLeft(closeDate));
  if (!closeDate) return <DateText>{t('noDeadline')}</DateText>;

  const date = formatLocaleDateTime(closeDate, {
    year: 'numeric',
    month: truncate ? 'short' : 'long',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    timeZoneName: 'short',
  });
  return (
    <>
      <DateText>{isClosed ? `${t('closed')} ${date}` : date}</DateText>
      {timeLeft ? (
        <DateText color={colors.destructiveFg}>
          {`${t('closesIn')} `}
          <Text color={colors.semiMuted} weight={600}>
            {timeLeft}
          </Text>
        </DateText>
      ) : null}
    </>
  );
}

interface DateOrDaysProps extends ShortDates, Omit<TextProps, 'children'> {
  readonly date?: number | null;
  /** From the date on; without one, from what the qualifier names. */
  readonly days?: number | null;
  readonly daysQualifier?: string;
}

/** A day, or how long it is until then. */
function DateOrDays({ date, days, daysQualifier, truncate, ...textProps }: DateOrDaysProps) {
  const text = date
    ? formatLocaleDateTime(addDays(date, days ?? 0), {
        year: 'numeric',
        month: truncate ? 'short' : 'long',
        day: 'numeric',
      })
    : t('days', { count: days, daysCount: days, daysQualifier });
  return <DateText {...textProps}>{text}</DateText>;
}

/** How long the publisher takes to decide. */
export function DecisionDate(props: ShortDates & { readonly autoRejectDays: number | null | undefined }) {
  const { autoRejectDays, truncate } = props;
  if (!autoRejectDays) return <DateText>{t('noDecisionDate')}</DateText>;
  return <DateOrDays days={autoRejectDays} daysQualifier={t('afterSubmission')} truncate={truncate} />;
}

type PublicationDates = Pick<SubmissionCategory, 'expectedPublicationDate' | 'expectedDaysUntilPublished'>;

export function ExpectedPubDate(props: ShortDates & PublicationDates) {
  const { expectedPublicationDate, expectedDaysUntilPublished, truncate } = props;
  if (expectedPublicationDate) return <DateOrDays date={expectedPublicationDate} truncate={truncate} />;
  if (!expectedDaysUntilPublished) return <DateText>{t('noPublicationDate')}</DateText>;
  return (
    <DateOrDays days={expectedDaysUntilPublished} daysQualifier={t('afterAccepted')} truncate={truncate} />
  );
}

type Exclusivity = Pick<SubmissionCategory, 'closeDate' | 'exclusivityRequired' | 'exclusivityReleaseDays'>;

/** Until when the works may be shown nowhere else. */
export function ExclusivityDays(props: ShortDates & Exclusivity) {
  const { closeDate, exclusivityRequired, exclusivityReleaseDays, truncate } = props;
  if (!exclusivityRequired || !exclusivityReleaseDays) {
    return <DateText>{t('noExclusivityRequired')}</DateText>;
  }
  return (
    <DateOrDays
      date={closeDate}
      days={exclusivityReleaseDays}
      daysQualifier={t('afterAccepted')}
      truncate={truncate}
    />
  );
}
