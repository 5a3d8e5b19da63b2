import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { CityPinIcon } from '@/ui/icons/CityPinIcon';
import { FollowIcon } from '@/ui/icons/FollowIcon';
import { LoveFilledIcon } from '@/ui/icons/LoveFilledIcon';
import { StarFilledIcon } from '@/ui/icons/StarFilledIcon';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import type { FollowLoveStepProps } from './followLoveSteps';
import { FollowConnnectionRequestSection, FollowNearbySection } from './FollowNearbySections';
import { FollowRecommendedSection, FollowTopSection } from './FollowSuggestedSections';
import { GoalButton } from './GoalButton';
import { useConnectionCount } from './useConnectionCount';
import { shouldExcludeSensitiveContent, useTopFollowedContentCategories } from './useFollowedGenres';

/** How many people make a good start. */
const FOLLOW_PEOPLE_GOAL = 5;

export function FollowPeopleStep(props: FollowLoveStepProps) {
  const { viewerSession, navigating, onContinue } = props;
  const genres = useTopFollowedContentCategories();
  const followCount = useConnectionCount();

  function goOn() {
    void trackEvent(viewerSession, { type: 'finishedFollowPeople', data: { followCount } });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        <GoalButton count={followCount} goal={FOLLOW_PEOPLE_GOAL} navigating={navigating} onPress={goOn} />
      }
      buttonsPaddingBottom="small"
      canGoBack
      contentAlign="top"
      maxWidth={600}
      minHeight={0}
      paddingHorizontal={0}
    >
      <StartStepHeading subtitle={t('followPeopleHint')} title={t('followPeopleTitle')} />
      <View style={styles.people}>
        {genres ? (
          <Sections
            {...props}
            excludeSensitiveContent={shouldExcludeSensitiveContent({ followedContentCategories: genres })}
            genreCount={genres.length}
          />
        ) : (
          <Spinner2 timeout={500} />
        )}
      </View>
    </StartStepLayout>
  );
}

interface SectionsProps extends FollowLoveStepProps {
  readonly genreCount: number;
  readonly excludeSensitiveContent: boolean;
}

/** Nothing shows before it is known whether there are invitations: they would push the rest aside. */
function Sections(props: SectionsProps) {
  const { viewerSession, target, refreshKey, genreCount, excludeSensitiveContent } = props;
  const { profile, detail } = viewerSession;
  const { colors, isMobile } = useTheme();
  const [isReady, setIsReady] = useState(false);
  const section = {
    viewerSlug: profile.slug,
    excludeSensitiveContent,
    paddingLeft: isMobile ? 15 : 30,
  };
  const feed = { refreshKey, genreCount };
  const icon = { color: colors.semiMuted };

  return (
    <>
      {isReady ? null : <Spinner2 timeout={500} />}
      <View style={isReady ? undefined : styles.unseen}>
        <FollowConnnectionRequestSection
          {...section}
          icon={<FollowIcon {...icon} size={24} />}
          onLoaded={() => setIsReady(true)}
          title={t('invitationsToConnect')}
        />
        <FollowNearbySection
          {...section}
          icon={<CityPinIcon {...icon} size={18} />}
          title={profile.cityName ? t('nearCity', { city: profile.cityName }) : t('nearYou')}
          viewerCity={detail.city ?? null}
        />
        <FollowRecommendedSection
          {...section}
          {...feed}
          icon={<LoveFilledIcon {...icon} size={18} />}
          target={target}
          title={t('suggestedPeople')}
        />
        <FollowTopSection
          {...section}
          {...feed}
          icon={<StarFilledIcon {...icon} size={20} />}
          title={t('popularMembers')}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  people: { marginTop: 30 },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
