import { StyleSheet, View } from 'react-native';

import { ImageAsset } from '@/ui/media/ImageAsset';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';

interface MissingPhotosContentProps {
  readonly title: string;
  readonly subtitle: string;
}

/** Shows what photos do for a profile. */
export function MissingPhotosContent({ title, subtitle }: MissingPhotosContentProps) {
  return (
    <View style={styles.column}>
      <View style={styles.picture}>
        <ImageAsset height={230} name="examplePhotos" width={212} />
      </View>
      <StartStepHeading maxWidth={400} subtitle={subtitle} title={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 40 },
  picture: { borderRadius: 10, overflow: 'hidden' },
});
