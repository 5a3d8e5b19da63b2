import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { ProfileFollowersListModal } from '@/features/network/ProfileNetworkModals';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { NiceError } from '@/ui/loading/NiceError';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { ResponsivePadding } from '@/ui/theme/ResponsivePadding';
import { useTheme } from '@/ui/theme/themes';

import type { PublisherSubmissionStats } from '../publisherSubmissionStats';
import { AcceptanceRateModalContent } from './AcceptanceRateModalContent';
import { InsightModalHeader } from './InsightModalHeader';
import { InsightFigure, InsightStat } from './InsightStat';
import { formatTilePercent } from './publisherStats';
import { ScoreBlocks } from './ScoreBlocks';
import { calcSocialScore } from './socialScore';
import { SocialScoreModalContent } from './SocialScoreModalContent';
import { SubmissionsVolumeModalContent } from './SubmissionsVolumeModalContent';
import { usePublisherSubmissionStatsFetcher } from './usePublisherSubmissionStatsFetcher';

const UNKNOWN = '—';

type Insight = 'followers' | 'acceptanceRate' | 'socialScore' | 'submissionVolume';

interface PublisherProInsightsContentProps {
  readonly orgProfile: Profile;
  /** Adds the call's own rate. */
  readonly category?: Pick<SubmissionCategory, 'id'> | null;
  readonly excludePadding: boolean;
  /** The page's margins: what doesn't fit scrolls through them, to the ends of the screen. */
  readonly margin?: number;
  readonly align: 'left' | 'center';
}

/** How large, how selective and how busy a publisher is. Only members see it. */
export function PublisherProInsightsContent(props: PublisherProInsightsContentProps) {
  return isLoggedIn(useSession()) ? <Insights {...props} /> : null;
}

function Insights(props: PublisherProInsightsContentProps) {
  const { orgProfile, category, excludePadding, margin = 0, align } = props;
  const { colors } = useTheme();
  const revalidate = useIsNewVisit();
  const { stats, error, refresh } = usePublisherSubmissionStatsFetcher(
    { orgSlug: orgProfile.slug, categoryId: category?.id },
    { revalidate },
  );
  const [open, setOpen] = useState<Insight | null>(null);
  if (error && !stats) {
    return (
      <NiceError
        buttonLabel={t('retry')}
        colors={colors}
        error={error}
        onButtonPress={() => refresh({ revalidate: true })}
      />
    );
  }

  const { social, summary } = orgProfile;
  const tile = [styles.tile, { borderColor: colors.darkDivider }];
  return (
    <>
      <ScrollView
        contentContainerStyle={[
          styles.strip,
          { paddingHorizontal: margin },
          align === 'center' && styles.centered,
        ]}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -margin }}
      >
        <ResponsivePadding mobilePadding={excludePadding ? 0 : 20} nonMobilePadding={excludePadding ? 0 : 40}>
          <View style={styles.tiles}>
            <InsightStat
              label={t('followers')}
              onPress={() => setOpen('followers')}
              style={tile}
              value={summary ? formatCount(summary.followerCount) : '??'}
            />
            <AcceptanceRateStat
              hasCall={Boolean(category)}
              onPress={() => setOpen('acceptanceRate')}
              stats={stats}
            />
            <InsightStat
              label={t('social')}
              onPress={() => setOpen('socialScore')}
              style={tile}
              value={social ? <ScoreBlocks color={colors.fg} score={calcSocialScore(social)} /> : UNKNOWN}
            />
            <InsightStat
              label={t('submissions')}
              onPress={() => setOpen('submissionVolume')}
              style={tile}
              value={
                stats ? (
                  <ScoreBlocks color={colors.fg} score={stats.submissionVolumePercentileRank * 5} />
                ) : (
                  UNKNOWN
                )
              }
            />
          </View>
        </ResponsivePadding>
      </ScrollView>
      {open === 'followers' ? (
        <ProfileFollowersListModal onClose={() => setOpen(null)} profile={orgProfile} summary={summary} />
      ) : open ? (
        <ContentModal header={<InsightModalHeader title={t(open)} />} onClose={() => setOpen(null)}>
          {open === 'acceptanceRate' ? (
            <AcceptanceRateModalContent hasCall={Boolean(category)} stats={stats} />
          ) : null}
          {open === 'socialScore' ? (
            <SocialScoreModalContent social={social ?? null} summary={summary ?? null} />
          ) : null}
          {open === 'submissionVolume' ? (
            <SubmissionsVolumeModalContent orgName={orgProfile.fullName} stats={stats} />
          ) : null}
        </ContentModal>
      ) : null}
    </>
  );
}

interface AcceptanceRateStatProps {
  readonly stats: PublisherSubmissionStats | null;
  readonly hasCall: boolean;
  readonly onPress: () => void;
}

function AcceptanceRateStat({ stats, hasCall, onPress }: AcceptanceRateStatProps) {
  const { colors } = useTheme();
  const format = (percent: number | undefined) =>
    percent === undefined ? UNKNOWN : formatTilePercent(percent);
  const ofCall = format(stats?.categoryAcceptPercent);
  const ofPublisher = format(stats?.publisherAcceptPercent);
  return (
    <Pressable
      accessibilityLabel={`${t('acceptanceRate')} ${hasCall ? `${ofCall}, ${t('overall')} ` : ''}${ofPublisher}`}
      accessibilityRole="button"
      disabled={!stats}
      onPress={onPress}
      style={[styles.group, { minWidth: hasCall ? 139 : 70, borderColor: colors.darkDivider }]}
    >
      {hasCall ? <InsightFigure label={t('accepted')} value={ofCall} /> : null}
      <InsightFigure label={t(hasCall ? 'overall' : 'accepted')} value={ofPublisher} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { minWidth: '100%' },
  centered: { justifyContent: 'center' },
  // On most phones all four fit beside each other.
  tiles: { minHeight: 50, flexDirection: 'row', gap: 6 },
  tile: { minWidth: 70, paddingHorizontal: 6 },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderRadius: 10,
  },
});
