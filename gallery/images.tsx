import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Work } from '@/domain/works/work';
import {
  SensitiveContentOverlay,
  type SensitiveContentOverlayProps,
} from '@/features/safety/sensitive-content/SensitiveContentOverlay';
import { FastImage } from '@/ui/media/FastImage';
import { HeroCard } from '@/ui/media/HeroCard';
import { getWorkImageInfo } from '@/ui/media/imageUrls';
import { ImageZoom } from '@/ui/media/ImageZoom';
import { BlurView } from '@/ui/theme/BlurView';
import { HeroHeaderBackground } from '@/ui/theme/HeroHeaderBackground';
import { Text } from '@/ui/theme/Text';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchWorks } from './samples';

export function Images() {
  return <Sample load={fetchWorks}>{(works) => <WorkImages works={works} />}</Sample>;
}

function WorkImages({ works }: { readonly works: readonly Work[] }) {
  const [work, other] = works;
  if (!work || !other) return null;
  const { url } = getWorkImageInfo(work, { size: 'medium' });

  return (
    <View style={styles.page}>
      <Example name="to look into: pinch, tap twice, drag">
        <ImageZoom accessibilityLabel="Zoomable" height={350} uri={url} width={350} />
      </Example>
      <Example inRow name="filled, whole, missing">
        <FastImage height={110} sourceUrl={url} width={110} />
        <FastImage height={110} resizeMode="contain" sourceUrl={url} width={110} />
        <FastImage height={110} sourceUrl="/nothing-here.jpg" width={110} />
      </Example>
      <Example name="cover">
        <HeroCard size="small" work={other}>
          <View style={styles.caption}>
            <Text color="#ffffff" size={20} weight={600}>
              The Quiet Issue
            </Text>
          </View>
        </HeroCard>
      </Example>
      <Example name="cover without a picture, cover that moves up">
        <View style={styles.covers}>
          <HeroCard aspectRatio={2} />
          <HeroCard aspectRatio={2} size="small" topOffset={0.25} work={other} />
        </View>
      </Example>
      <Example inRow name="blurred: dark, light">
        {['dark', 'light'].map((blurType) => (
          <View key={blurType} style={styles.blurred}>
            <FastImage height={110} sourceUrl={url} width={110} />
            <BlurView blurAmount={30} blurType={blurType} style={StyleSheet.absoluteFill} />
          </View>
        ))}
      </Example>
      <Example name="behind a header">
        <View style={styles.header}>
          <HeroHeaderBackground heroUuid={work.uuid} showNavPlaceholder={false} />
        </View>
      </Example>
      <Example inRow name="covered">
        <CoveredImage size="small" url={url} width={110} />
        <CoveredImage size="medium" url={url} width={230} />
        <CoveredImage size="large" url={url} width={350} />
      </Example>
      <Example name="in sight although sensitive">
        <View style={{ width: 230, height: 230 }}>
          <FastImage height={230} sourceUrl={url} width={230} />
          <SensitiveContentOverlay showSensitive size="medium" toggleShowSensitive={null} />
        </View>
      </Example>
    </View>
  );
}

interface CoveredImageProps extends Pick<SensitiveContentOverlayProps, 'size'> {
  readonly url: string;
  readonly width: number;
}

function CoveredImage({ url, width, size }: CoveredImageProps) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={{ width, height: width }}>
      <FastImage height={width} sourceUrl={url} width={width} />
      <SensitiveContentOverlay
        showSensitive={isShown}
        size={size}
        toggleShowSensitive={() => setIsShown(!isShown)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24 },
  caption: { flex: 1, justifyContent: 'flex-end', padding: 16 },
  covers: { gap: 8 },
  blurred: { width: 110, height: 110 },
  header: { height: 150, overflow: 'hidden' },
});
