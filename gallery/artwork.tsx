import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { LottieView } from '@/platform/LottieView';
import { VideoView } from '@/platform/video';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ImageAsset } from '@/ui/media/ImageAsset';
import { type ImageAssetName, imageAssets } from '@/ui/media/imageAssets';
import { useAssetUri } from '@/ui/media/useAssetUri';

import { Example } from './Example';

const FILMS = ['missionBgVideo', 'digitalsIntroVideo', 'digitalsWalkVideo'] as const;
const others = new Set<string>([...FILMS, 'confettiLottie', 'confettiLottieJson', 'confetti2Json']);
const pictures = Object.keys(imageAssets).filter((name) => !others.has(name)) as ImageAssetName[];

/** Everything that ships with the app to be looked at. */
export function Artwork() {
  return (
    <>
      <Confetti />
      {FILMS.map((name) => (
        <Example key={name} name={name}>
          <Film name={name} />
        </Example>
      ))}
      {pictures.map((name) => (
        <Example key={name} name={name}>
          <ImageAsset height={220} name={name} width="100%" />
        </Example>
      ))}
    </>
  );
}

function Film({ name }: { readonly name: (typeof FILMS)[number] }) {
  const url = useAssetUri(name);
  return url ? <VideoView loop muted playing style={styles.film} url={url} /> : null;
}

function Confetti() {
  const [round, setRound] = useState(0);
  const { width } = useWindowDimensions();
  return (
    <Example name="confetti">
      <SimpleButton onPress={() => setRound(round + 1)}>Again</SimpleButton>
      <View key={round} style={styles.confetti}>
        {[imageAssets.confettiLottieJson, imageAssets.confetti2Json].map(({ source }, index) => (
          <LottieView autoPlay key={index} source={source} style={{ height: width / 2 }} />
        ))}
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({ film: { height: 220 }, confetti: { gap: 10 } });
