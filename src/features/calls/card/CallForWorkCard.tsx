import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { useSensitiveContentContext } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { SubjectContext, useSubjectLabels } from '@/ui/controls/subject';
import { HeroCard } from '@/ui/media/HeroCard';
import { CallForWorkLink } from '@/ui/navigation/CallForWorkLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CallInfoRow, type CallInfoRowOptions } from './CallInfoRow';
import { OnlyHereBadge } from './OnlyHereBadge';
import { SensitiveContentMarker } from './SensitiveContentMarker';

export interface CallForWorkCardProps extends CallInfoRowOptions {
  readonly category: SubmissionCategory;
  /** Names the list that the call is opened from. */
  readonly groupId?: string | null;
  /** Called after the call has opened. */
  readonly onPress?: () => void;
  readonly aspectRatio?: number;
  /** `false` shows the cover alone, without its publisher. */
  readonly showLogo?: boolean;
  readonly logoWidth?: number;
  readonly logoHeight?: number;
  readonly horizontalAlign?: 'left' | 'center';
  readonly shadeOpacity?: number;
  /** Replaces everything below the cover. */
  readonly info?: ReactNode;
  readonly showTitle?: boolean;
  readonly titleLines?: number;
  readonly titleColor?: string;
  readonly titleSize?: number;
  /** Marks publishers that take submissions nowhere else. */
  readonly showOnlyOnPelgra?: boolean;
  readonly onShowMoreCalls?: (category: SubmissionCategory) => void;
}

/** Down only: above it stands what explains the publisher's reach. */
const MORE_SLOP = { bottom: 31 };

/** A call for work, as every list of calls shows it. */
export const CallForWorkCard = memo(function CallForWorkCard(props: CallForWorkCardProps) {
  const { category, groupId, onPress, info, showOnlyOnPelgra } = props;
  const { alwaysShowSensitive } = useSensitiveContentContext();
  const { owner, heroHasSensitiveContent } = category;

  return (
    <View>
      <CallForWorkLink
        accessibilityLabel={category.title}
        catSlug={category.slug}
        groupId={groupId}
        onPress={onPress}
        orgSlug={owner.slug}
      >
        <CallCover {...props} isCovered={heroHasSensitiveContent && !alwaysShowSensitive} />
      </CallForWorkLink>
      {showOnlyOnPelgra && owner.pelgraExclusive ? <OnlyHereBadge /> : null}
      {info ?? (
        <SubjectContext value={owner.fullName}>
          <CallInfo {...props} />
        </SubjectContext>
      )}
      {heroHasSensitiveContent ? (
        <SensitiveContentMarker alwaysShowSensitive={Boolean(alwaysShowSensitive)} />
      ) : null}
    </View>
  );
});

function CallCover(props: CallForWorkCardProps & { readonly isCovered: boolean }) {
  const { category, isCovered, aspectRatio, shadeOpacity } = props;
  const cover = { aspectRatio, shadeOpacity, heroUuid: isCovered ? null : category.heroUuid };
  return props.showLogo === false ? (
    <HeroCard {...cover} size="small" />
  ) : (
    <OrgCardSmall
      {...cover}
      horizontalAlign={props.horizontalAlign}
      logoHeight={props.logoHeight}
      logoWidth={props.logoWidth}
      org={category.owner}
    />
  );
}

function CallInfo(props: CallForWorkCardProps) {
  const { category, groupId, onPress, showTitle, titleLines = 1, titleSize = 12, infoSize = 11 } = props;
  const { onShowMoreCalls } = props;
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  const hasMore = Boolean(onShowMoreCalls) && category.owner.profileLevel !== 'basic';
  const moreCount = hasMore ? category.publicCategoryCount - 1 : 0;

  return (
    <View style={styles.info}>
      <CallInfoRow {...props} />
      {showTitle || hasMore ? (
        <View style={styles.titleRow}>
          {/* The cover is the same link: one stop is enough for who goes from link to link. */}
          <CallForWorkLink
            aria-hidden
            catSlug={category.slug}
            groupId={groupId}
            onPress={onPress}
            orgSlug={category.owner.slug}
            style={styles.title}
            tabIndex={-1}
          >
            <Text
              color={props.titleColor ?? colors.fg}
              lineHeight={1.3}
              numberOfLines={titleLines}
              size={titleSize}
              weight={600}
            >
              {category.title}
            </Text>
          </CallForWorkLink>
          {moreCount > 0 ? (
            <Pressable
              accessibilityLabel={labelOf(t('plusMoreCalls', { count: moreCount }))}
              accessibilityRole="button"
              hitSlop={MORE_SLOP}
              onPress={() => onShowMoreCalls?.(category)}
              style={styles.more}
            >
              <Text align="right" color={colors.semiMuted} numberOfLines={1} size={infoSize} weight={500}>
                {t('plusMoreCalls', { count: moreCount })}
              </Text>
            </Pressable>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { gap: 2, paddingTop: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1 },
  more: { width: 65 },
});
