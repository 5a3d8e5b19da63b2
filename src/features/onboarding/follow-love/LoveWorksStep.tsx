import { HandHeartIcon } from 'phosphor-react-native/src/icons/HandHeart';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { WorkFeed } from '@/features/feed/WorkFeed';
import { useNavDimensions } from '@/navigation/navDimensions';
import { MeasureView } from '@/ui/controls/MeasureView';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { FollowLoveStepProps } from './followLoveSteps';
import { GoalButton } from './GoalButton';
import { LoveWorksGridItem } from './LoveWorksGridItem';
import { useTopFollowedContentCategories } from './useFollowedGenres';
import { useLoveCount } from './useLoveCount';
import { useLoveWorksFeed } from './useLoveWorksFeed';

/** How many loves make a good first feed. */
const LOVE_WORKS_GOAL = 5;

export function LoveWorksStep({
  viewerSession,
  refreshKey,
  navigating,
  onContinue,
}: Omit<FollowLoveStepProps, 'target'>) {
  const { insets, subnavHeight } = useNavDimensions();
  const { colors } = useTheme();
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
      buttonsPaddingBottom="small"
      canGoBack
      contentAlign="top"
      maxWidth={800}
      paddingBottom={0}
      paddingHorizontal={0}
    >
      <StartStepHeading
        maxWidth={250}
        subtitle={
          <View style={styles.hint}>
            <HandHeartIcon color="#b780ff" size={18} weight="duotone" />
            <Text color={colors.semiMuted} lineHeight={1.3} size={14}>
              {t('loveWorksHint')}
            </Text>
          </View>
        }
        title={t('loveWorksTitle')}
      />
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

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  grid: { minHeight: 720, marginTop: 20 },
});
