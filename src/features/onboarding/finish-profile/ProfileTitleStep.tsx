import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { waitAtMost } from '@/core/requests/waitAtMost';
import { getOwn } from '@/core/store/keyedRecord';
import { useStoreStateSelector } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { getMemberCount } from '@/domain/profile/memberCounts';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { getCleanName } from '@/domain/profile/profileNames';
import { HeroCardShade } from '@/ui/media/HeroCard';
import { ImageAsset } from '@/ui/media/ImageAsset';
import type { ImageAssetName } from '@/ui/media/imageAssets';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { darkColors } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';

const REFERRER_PATIENCE_MS = 1000;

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
  /** Who brought the member here; the subtitle names them. */
  readonly referringProfileSlug?: string | null;
  readonly introContent?: ReactNode;
  readonly content?: ReactNode;
  readonly navigating?: boolean;
  readonly onContinue: () => void;
}

/** A page with a large photo that opens a stretch of questions. */
export function ProfileTitleStep(props: ProfileTitleStepProps) {
  const { imageName, imageOffsetBottom = 0, title, subtitle, navigating = false, onContinue } = props;
  const [isLoaded, setIsLoaded] = useState(false);
  const referrer = useReferringName(props.referringProfileSlug ?? null);

  if (referrer.isWaiting) return null;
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
        maxWidth={340}
        size={30}
        subtitle={subtitle === null ? undefined : subtitle || getDefaultSubtitle(referrer.name)}
        title={title || t('profileTitle')}
      />
      {props.content ?? <View style={styles.space} />}
    </StartStepLayout>
  );
}

/** From the store, or as soon as the service tells; the card does not wait long for it. */
function useReferringName(slug: string | null) {
  const apiClient = useApiClient();
  const stored = useStoreStateSelector((state) => getOwn(state.profilesBySlug, slug ?? ''));
  const [known] = useState(stored?.fullName ?? null);
  const [fetched, setFetched] = useState<string | null>();
  const isMissing = slug !== null && known === null;
  useEffect(() => {
    if (!isMissing) return;
    waitAtMost(fetchProfileDetail({ apiClient, slug }), REFERRER_PATIENCE_MS).then(
      (profile) => setFetched(profile?.fullName ?? null),
      () => setFetched(null),
    );
  }, [apiClient, isMissing, slug]);
  return { name: known ?? fetched ?? null, isWaiting: isMissing && fetched === undefined };
}

function getDefaultSubtitle(referrer: string | null): string {
  if (referrer) return t('profileTitleReferrer', { name: getCleanName(referrer) });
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
