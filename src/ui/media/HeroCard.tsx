import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/platform/Gradient';
import { darkColors } from '@/ui/theme/palette';

import { FastImage } from './FastImage';
import type { ImageSize } from './imageSizes';
import {
  getHeroUrl,
  getWorkImageUrl,
  WORK_IMAGE_SIZES,
  type WorkImage,
  type WorkImageSize,
} from './imageUrls';
import { useImageDimensions } from './useImageDimensions';

const DEFAULT_ASPECT_RATIO = 1 / 0.64;
const DEFAULT_SHADE_OPACITY = 0.25;

interface HeroCardProps {
  readonly work?: WorkImage | null;
  readonly heroUuid?: string | null;
  readonly heroUrl?: string | null;
  /** Required with a `work`. */
  readonly size?: WorkImageSize;
  readonly aspectRatio?: number;
  readonly shadeOpacity?: number;
  readonly shadeHeight?: number;
  readonly imageOpacity?: number;
  readonly borderRadius?: number;
  readonly bg?: string;
  /** How much of the picture's height is cut off above, from 0 to 1. */
  readonly topOffset?: number | null;
  readonly children?: ReactNode;
}

/** A cover of fixed shape, with a shade and whatever lies over it. */
export function HeroCard(props: HeroCardProps) {
  const { aspectRatio = DEFAULT_ASPECT_RATIO, borderRadius = 10, bg = darkColors.panel1, children } = props;
  const { imageOpacity, shadeOpacity, shadeHeight, topOffset } = props;
  const imageUrl = getCardImageUrl(props);

  return (
    <View style={[styles.card, { aspectRatio, backgroundColor: bg, borderRadius }]}>
      {imageUrl ? (
        <View style={[StyleSheet.absoluteFill, { opacity: imageOpacity }]}>
          <HeroCardImage imageUrl={imageUrl} knownSize={props.work} topOffset={topOffset} />
        </View>
      ) : null}
      {shadeOpacity === 0 ? null : (
        <View style={[styles.shade, { height: shadeHeight ?? '100%' }]}>
          <HeroCardShade shadeOpacity={shadeOpacity} />
        </View>
      )}
      <View style={StyleSheet.absoluteFill}>{children}</View>
    </View>
  );
}

function getCardImageUrl({ heroUrl, work, heroUuid, size }: HeroCardProps): string | null {
  if (heroUrl) return heroUrl;
  if (work && size) return getWorkImageUrl(work, WORK_IMAGE_SIZES[size]);
  if (heroUuid) return getHeroUrl(heroUuid, { size: size === 'verySmall' ? 'small' : size });
  return null;
}

interface HeroCardImageProps {
  readonly imageUrl: string;
  readonly knownSize: ImageSize | null | undefined;
  readonly topOffset: number | null | undefined;
}

/** A picture that fails to load stays away; the card's colour shows instead. */
function HeroCardImage({ imageUrl, knownSize, topOffset }: HeroCardImageProps) {
  const [hidden, setHidden] = useState(false);
  const hasKnownSize = Boolean(knownSize?.width && knownSize.height);
  const shifted = typeof topOffset === 'number';
  const lookedUp = useImageDimensions({
    imageUrl: shifted && !hasKnownSize ? imageUrl : null,
    complaint: 'Error loading image ',
  });
  const size = hasKnownSize && knownSize ? knownSize : lookedUp;
  if (hidden || lookedUp.failed) return null;

  const imageProps = {
    accessibilityLabel: '',
    decoding: 'async',
    resizeMode: 'cover',
    sourceUrl: imageUrl,
    onError: () => setHidden(true),
  } as const;
  if (!shifted) return <FastImage {...imageProps} height="100%" width="100%" />;
  if (!size.width || !size.height) return null;

  return (
    <View
      style={{ aspectRatio: size.width / size.height, transform: [{ translateY: `${-100 * topOffset}%` }] }}
    >
      <FastImage {...imageProps} height="100%" width="100%" />
    </View>
  );
}

export function HeroCardShade({ shadeOpacity }: { readonly shadeOpacity?: number }) {
  return (
    <Gradient
      colors={['rgba(0, 0, 0, 0)', '#000000']}
      locations={[0, 0.75]}
      style={[StyleSheet.absoluteFill, { opacity: shadeOpacity || DEFAULT_SHADE_OPACITY }]}
    />
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', overflow: 'hidden' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: -1 },
});
