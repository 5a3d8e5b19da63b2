import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { JOB_CARD_SIZES, type JobCardSize } from '@/domain/jobs/jobCardSizes';
import { JobPaymentText } from '@/domain/jobs/JobPaymentText';
import type { JobPost } from '@/domain/jobs/jobPost';
import { JobPostTitleText } from '@/domain/jobs/JobPostTitleText';
import { getTimelineLabel } from '@/domain/jobs/timelineLabel';
import { getShortCityName } from '@/domain/profile/profileNames';
import { CalendarIcon } from '@/ui/icons/CalendarIcon';
import { CityPinIcon } from '@/ui/icons/CityPinIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { JobProfileCard } from './JobProfileCard';

export interface JobPostCardInfoProps {
  readonly post: JobPost;
  readonly size?: JobCardSize;
  /** Timeline and place; a vertical card always has them. */
  readonly showInfo?: boolean;
  readonly showPayment?: boolean;
  readonly showPoster?: boolean;
  readonly showLocationRadius?: boolean;
  readonly showFullLocationInfo?: boolean;
  readonly verticalLayout?: boolean;
  /** Room at the end of the title, for a button that lies over the card. */
  readonly titleInset?: number;
  readonly renderHeaderContent?: (post: JobPost) => ReactNode;
}

/** What a job is, for whom, when, where and for how much. */
export function JobPostCardInfo(props: JobPostCardInfoProps) {
  const { post, size = 'medium', showInfo = true, showPayment = true, showPoster = true } = props;
  const { colors } = useTheme();
  const sizes = JOB_CARD_SIZES[size];
  const isFull = props.showFullLocationInfo ?? size === 'large';
  const isVertical = size === 'large' || isFull || props.verticalLayout === true;
  const isStacked = useHasLargeText(1.2) || isVertical;

  const title = (
    <View style={{ paddingRight: props.titleInset }}>
      <Text color={colors.slightlyMuted} size={sizes.info}>
        {t('seeking')}
      </Text>
      <JobPostTitleText
        accessibilityRole={size === 'large' ? 'header' : undefined}
        post={post}
        size={sizes.title}
      />
    </View>
  );
  const payment = showPayment ? (
    <JobPaymentText isPaidAmountRequired={false} paymentRec={post} textSize={sizes.name} />
  ) : null;
  const info = <WhenAndWhere {...props} isFull={isFull} short={size !== 'large'} textSize={sizes.info} />;
  const poster = (
    <JobProfileCard
      headshotSize={sizes.headshot}
      infoSize={sizes.info}
      nameSize={sizes.name}
      profile={post.posterProfile}
    />
  );

  return (
    <View style={styles.parts}>
      {props.renderHeaderContent?.(post)}
      {isStacked ? (
        <>
          {title}
          {payment}
          {showInfo || isVertical ? info : null}
        </>
      ) : (
        <View style={styles.columns}>
          <View style={styles.main}>
            {title}
            {payment}
          </View>
          <View style={styles.side}>{showInfo ? info : null}</View>
        </View>
      )}
      {showPoster ? (
        <>
          <View style={[styles.line, { backgroundColor: colors.divider }]} />
          {isVertical ? <ProfileLink slug={post.posterProfile.slug}>{poster}</ProfileLink> : poster}
        </>
      ) : null}
    </View>
  );
}

interface WhenAndWhereProps extends Pick<JobPostCardInfoProps, 'post' | 'showLocationRadius'> {
  readonly isFull: boolean;
  readonly short: boolean;
  readonly textSize: number;
}

function WhenAndWhere({ post, showLocationRadius, isFull, short, textSize }: WhenAndWhereProps) {
  const { colors } = useTheme();
  const { timeline, jobType, openDate } = post;
  const when = useAsTimePasses(() =>
    getTimelineLabel({ timeline, isScouting: jobType === 'scouting', dateOpened: openDate, short }),
  );
  const places = getPlaces(post, { isFull, showRadius: showLocationRadius === true });
  const lines = [{ Icon: CalendarIcon, text: when }, ...places.map((text) => ({ Icon: CityPinIcon, text }))];

  return (
    <View style={styles.info}>
      {lines.map(({ Icon, text }) => (
        <View key={text} style={styles.infoLine}>
          <Icon color={colors.semiMuted} size={textSize + 2} />
          <Text color={colors.semiMuted} numberOfLines={2} size={textSize} style={styles.infoText}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

function getPlaces(
  { targetLocation, targetLocationRadiusMiles: miles, requiredCountryCode: country }: JobPost,
  { isFull, showRadius }: { readonly isFull: boolean; readonly showRadius: boolean },
): string[] {
  if (!targetLocation && !country) return [t('global')];
  const { displayName } = targetLocation ?? {};
  if (!isFull) return displayName ? [getShortCityName(displayName)] : [];
  return [
    ...(displayName ? [showRadius ? t('placeWithinMiles', { place: displayName, miles }) : displayName] : []),
    ...(country ? [t('countryOnly', { country })] : []),
  ];
}

const styles = StyleSheet.create({
  parts: { gap: 10 },
  columns: { flexDirection: 'row', gap: 10 },
  main: { flex: 1, gap: 6 },
  side: { width: '32%', minWidth: 95, justifyContent: 'flex-end' }, // for "Copenhagen", also on a narrow phone
  info: { gap: 4 },
  infoLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  infoText: { flexShrink: 1 },
  line: { height: 1 },
});
