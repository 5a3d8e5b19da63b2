import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobCardSize } from '@/domain/jobs/jobCardSizes';
import type { Profile } from '@/domain/profile/profile';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { DEFAULT_PROFILE_WORKS_TYPE } from '@/domain/works/profileWorkCollection';
import { AddWorkModal } from '@/features/add-work/AddWorkModal';
import { ProfileWorkStrip } from '@/features/photos/rows/ProfileWorkStrip';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const MAX_WORKS = 15;

interface JobProfileCardWorkProps {
  readonly profile: Profile;
  readonly isOwner?: boolean;
  readonly size?: JobCardSize | 'verySmall';
  readonly paddingLeft?: number;
  readonly bookendBorderRadius?: number;
  readonly showDigitals?: boolean;
}

/** What somebody who offers or wants a job has done so far. */
export function JobProfileCardWork(props: JobProfileCardWorkProps) {
  const { profile, isOwner = false, paddingLeft = 0, bookendBorderRadius = 0 } = props;
  const { isMobile } = useTheme();
  // A strip remembers what it loaded: new photos take a new one.
  const [version, setVersion] = useState(0);
  const height = getHeight(props.size, isMobile === true);
  const note = (text: string) => (
    <NoWorks
      height={height}
      onPhotosAdded={() => setVersion((last) => last + 1)}
      slug={isOwner ? profile.slug : null}
      text={text}
    />
  );

  if (hasLeftPelgra(profile)) return note(t('memberLeft'));
  if (profile.blockStatus) return null; // their works stay hidden: no room is kept for them
  return (
    <ProfileWorkStrip
      bookendBorderRadius={bookendBorderRadius}
      emptyContent={note(t('noPhotos'))}
      excludeSensitiveContent
      isModerator={false}
      key={version}
      paddingLeft={paddingLeft}
      profile={profile}
      showBlurryWorkBackground
      showDigitals={props.showDigitals === true}
      showLove={false}
      showVideos={props.showDigitals === true}
      workDetailRouteName="standalone-work-detail"
      workHeight={height}
      workLimit={MAX_WORKS}
      workType={DEFAULT_PROFILE_WORKS_TYPE}
    />
  );
}

function getHeight(size: JobProfileCardWorkProps['size'], isMobile: boolean) {
  if (size === 'verySmall') return 70;
  if (size === 'small') return 90;
  return size === 'medium' && isMobile ? 90 : 140;
}

interface NoWorksProps {
  readonly text: string;
  readonly height: number;
  /** Whose photos the viewer may add. */
  readonly slug: string | null;
  readonly onPhotosAdded: () => void;
}

function NoWorks({ text, height, slug, onPhotosAdded }: NoWorksProps) {
  const { colors } = useTheme();
  const [isAdding, setIsAdding] = useState(false);
  const finish = () => {
    setIsAdding(false);
    onPhotosAdded();
  };

  return (
    <View style={[styles.panel, { minHeight: height, backgroundColor: colors.panel1 }]}>
      <Text center color={colors.veryMuted} size={14}>
        {text}
      </Text>
      {slug ? (
        <View style={styles.button}>
          <SimpleButton
            bg={colors.invertedBg}
            color={colors.invertedFg}
            height={28}
            onPress={() => setIsAdding(true)}
            style="filled"
            textSize={14}
          >
            {t('addPortfolioPhotos')}
          </SimpleButton>
        </View>
      ) : null}
      {isAdding && slug ? (
        <AddWorkModal allowPrivate forProfileSlug={slug} onClose={finish} source="jobPost" />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: '100%', flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
  button: { width: 190 },
});
