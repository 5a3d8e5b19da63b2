import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getMemberCount } from '@/domain/profile/memberCounts';
import { ContinueButton } from '@/features/onboarding/steps/ContinueButton';
import { StartStepHeading } from '@/features/onboarding/steps/StartStepHeading';
import { StartStepLayout } from '@/features/onboarding/steps/StartStepLayout';
import { HeroCardShade } from '@/ui/media/HeroCard';
import { ImageAsset } from '@/ui/media/ImageAsset';
import type { ImageAssetName } from '@/ui/media/imageAssets';
import { darkColors } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';

const titlePhotos: ReadonlyMap<string, ImageAssetName> = new Map([
  ['Model', 'profileTitleModel'],
  ['Photographer', 'profileTitlePhotographer'],
  ['Makeup Artist', 'profileTitleMakeup'],
  ['Hair Stylist', 'profileTitleHair'],
  ['Fashion Designer', 'profileTitleFashion'],
  ['Wardrobe Stylist', 'profileTitleWardrobe'],
  ['Accessory Designer', 'profileTitleJewelry'],
]);

export function getPhotoAssetForSpecialty(specialtyName: string | null | undefined): ImageAssetName {
  return titlePhotos.get(specialtyName ?? '') ?? 'profileTitleFallbackWoman';
}

interface ProfileTitleStepProps {
  readonly imageName: ImageAssetName;
  readonly imageOffsetBottom?: number;
  readonly title?: string;
  /** Null shows none. */
  readonly subtitle?: string | null;
  readonly introContent?: ReactNode;
  readonly content?: ReactNode;
  readonly navigating?: boolean;
  readonly onContinue: () => void;
}

/** A page with a large photo that opens a stretch of questions. */
export function ProfileTitleStep(props: ProfileTitleStepProps) {
  const { imageName, imageOffsetBottom = 0, title, subtitle, navigating = false, onContinue } = props;
  const [isLoaded, setIsLoaded] = useState(false);

  return (
    <StartStepLayout
      bgContent={
        <>
          <SlideIn
            amount={0}
            duration={400}
            paused={!isLoaded}
            style={[styles.photo, { bottom: imageOffsetBottom }]}
          >
            <ImageAsset
              height="100%"
              name={imageName}
              onLoad={() => setIsLoaded(true)}
              resizeMode="cover"
              width="100%"
            />
          </SlideIn>
          <View style={styles.shade}>
            <HeroCardShade shadeOpacity={1} />
          </View>
          <View style={styles.ground} />
        </>
      }
      buttons={<ContinueButton disabled={navigating} loading={navigating} onPress={onContinue} />}
      canGoBack
      contentAlign="bottom"
      hideScroll
      minHeight={0}
      paddingBottom={20}
      showKeyboardSpacer={false}
    >
      {props.introContent}
      <StartStepHeading
        size={30}
        subtitle={subtitle === null ? undefined : subtitle || getDefaultSubtitle()}
        title={title || t('profileTitle')}
      />
      {props.content ?? <View style={styles.space} />}
    </StartStepLayout>
  );
}

function getDefaultSubtitle(): string {
  return t('profileTitleHint', { count: `${Math.round(getMemberCount() / 10_000) * 10}k` });
}

const styles = StyleSheet.create({
  photo: { position: 'absolute', top: 0, right: 0, left: 0 },
  shade: { position: 'absolute', right: 0, bottom: 99, left: 0, height: 400 },
  ground: {
    position: 'absolute',
    right: 0,
    bottom: -1,
    left: 0,
    height: 101,
    backgroundColor: darkColors.bg,
  },
  space: { height: 10 },
});
