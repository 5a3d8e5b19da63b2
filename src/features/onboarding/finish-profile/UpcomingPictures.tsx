import { StyleSheet, View } from 'react-native';

import { ImageAsset } from '@/ui/media/ImageAsset';
import type { ImageAssetName } from '@/ui/media/imageAssets';

import type { FinishProfileStep } from './finishProfileSteps';
import { getPhotoAssetForSpecialty } from './ProfileTitleStep';

interface UpcomingPicturesProps {
  readonly step: FinishProfileStep;
  readonly specialtyName: string;
}

/** Loads, unseen, what the next screens open with. */
export function UpcomingPictures({ step, specialtyName }: UpcomingPicturesProps) {
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.unseen}>
      {getUpcomingPictures(step, specialtyName).map((name) => (
        <ImageAsset height={1} key={name} name={name} width={1} />
      ))}
    </View>
  );
}

function getUpcomingPictures(step: FinishProfileStep, specialtyName: string): readonly ImageAssetName[] {
  switch (step) {
    case 'goals':
      return [getPhotoAssetForSpecialty(specialtyName)];
    case 'height':
      return ['modelDigitalsExampleGood', 'modelDigitalsExampleBad'];
    case 'headshot':
      return ['titleCardBuildNetwork', 'examplePhotos'];
    default:
      return [];
  }
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
