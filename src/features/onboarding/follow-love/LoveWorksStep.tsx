import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { WorkFeedItemComponentProps } from '@/features/feed/grid/WorkFeedItems';
import { WorkFeed } from '@/features/feed/WorkFeed';
import { WorkFeedItem } from '@/features/feed/WorkFeedItem';
import { ContinueButton } from '@/features/onboarding/steps/ContinueButton';
import { StartStepHeading } from '@/features/onboarding/steps/StartStepHeading';
import { StartStepLayout } from '@/features/onboarding/steps/StartStepLayout';
import { useNavDimensions } from '@/navigation/navDimensions';
import { MeasureView } from '@/ui/controls/MeasureView';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useTheme } from '@/ui/theme/themes';

import { useTopFollowedContentCategories } from './useFollowedGenres';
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
  const loveCount = feed.works?.filter(({ loved }) => loved).length ?? 0;

  function goOn() {
    void trackEvent(viewerSession, { type: 'finishedLoveWorks', data: { loveCount } });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        <View style={styles.buttons}>
          <ContinueButton
            disabled={loveCount < LOVE_WORKS_GOAL || navigating}
            label={`${t('continue')}  ${Math.min(loveCount, LOVE_WORKS_GOAL)}/${LOVE_WORKS_GOAL}`}
            loading={navigating}
            onPress={goOn}
            onSkip={goOn}
            skipDisabled={navigating}
          />
        </View>
      }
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
  buttons: { paddingHorizontal: 15 },
  grid: { minHeight: 720, marginTop: 20 },
});
