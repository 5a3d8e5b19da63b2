import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { WorkFeedItemComponentProps } from '@/features/feed/grid/WorkFeedItems';
import { WorkFeed } from '@/features/feed/WorkFeed';
import { WorkFeedItem } from '@/features/feed/WorkFeedItem';
import { StartStepHeading } from '@/features/onboarding/steps/StartStepHeading';
import { StartStepLayout } from '@/features/onboarding/steps/StartStepLayout';
import { useNavDimensions } from '@/navigation/navDimensions';
import { MeasureView } from '@/ui/controls/MeasureView';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useTheme } from '@/ui/theme/themes';

import { GoalButton } from './GoalButton';
import { useTopFollowedContentCategories } from './useFollowedGenres';
import { useLoveCount } from './useLoveCount';
import { useLoveWorksFeed } from './useLoveWorksFeed';

/** How many loves make a good first feed. */
const LOVE_WORKS_GOAL = 5;

interface LoveWorksStepProps {
  readonly viewerSession: LoggedInSession;
  readonly refreshKey: number;
  readonly navigating: boolean;
  readonly onContinue: () => void;
}

export function LoveWorksStep({ viewerSession, refreshKey, navigating, onContinue }: LoveWorksStepProps) {
  const { insets, subnavHeight } = useNavDimensions();
  const { isMobile } = useTheme();
  const window = useWindowDimensions();
  const genres = useTopFollowedContentCategories();
  const feed = useLoveWorksFeed({
    viewerSlug: viewerSession.profile.slug,
    followedGenres: genres,
    refreshKey,
    enabled: genres !== null,
  });
  const loveCount = useLoveCount(feed.works);

  function goOn() {
    void trackEvent(viewerSession, { type: 'finishedLoveWorks', data: { loveCount } });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={<GoalButton count={loveCount} goal={LOVE_WORKS_GOAL} navigating={navigating} onPress={goOn} />}
      buttonsPaddingBottom={isMobile ? 5 : 15}
      canGoBack
      contentAlign="top"
      maxWidth={800}
      paddingBottom={0}
      paddingHorizontal={0}
    >
      <StartStepHeading maxWidth={250} subtitle={t('loveWorksHint')} title={t('loveWorksTitle')} />
      <MeasureView style={styles.grid}>
        {({ width }) =>
          (feed.works && !feed.stale) || feed.error ? (
            <WorkFeed
              {...feed}
              containerHeight={window.height}
              containerWidth={width}
              insetBottom={insets.bottom}
              insetTop={insets.top + subnavHeight}
              itemComponent={LoveWorksGridItem}
              minCols={isMobileWidth(window.width) ? 2 : 3}
              paddingBottom={200}
              showLove
              workDetailRouteName="standalone-work-detail"
            />
          ) : (
            <Spinner2 timeout={500} />
          )
        }
      </MeasureView>
    </StartStepLayout>
  );
}

/** Here a work is only there to be loved. */
const LoveWorksGridItem = memo(function LoveWorksGridItem(props: WorkFeedItemComponentProps) {
  return <WorkFeedItem {...props} getWorkDetailRoute={undefined} />;
});

const styles = StyleSheet.create({
  grid: { minHeight: 720, marginTop: 20 },
});
