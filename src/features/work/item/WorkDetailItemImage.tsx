import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { formatWorkTitle } from '@/domain/works/workRules';
import { BlockedWorkContent } from '@/features/photos/BlockedWorkContent';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { IconButton } from '@/ui/controls/IconButton';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { useCatchUp } from '@/ui/loading/useCatchUp';
import { FastImage } from '@/ui/media/FastImage';
import { getWorkImageInfo, type WorkImageSize } from '@/ui/media/imageUrls';
import { ImageZoom } from '@/ui/media/ImageZoom';
import { darkColors } from '@/ui/theme/palette';

const FADE_MS = 200;
/** A picture is uncovered after this time also when it never says that it has loaded. */
const LONGEST_WAIT_MS = 1000;

export type WorkDetailLayout = 'small' | 'large';

function getWorkDetailImageSize(containerWidth: number): 'small' | 'medium' {
  return containerWidth > 600 ? 'medium' : 'small';
}

interface WorkDetailItemImageProps {
  readonly work: Work;
  /** The width of the area around the picture. */
  readonly containerWidth: number;
  readonly width: number;
  readonly height: number;
  readonly layout: WorkDetailLayout;
  /** The rendition that already showed in the feed; it stays below until the picture has faded in. */
  readonly placeholderSize: WorkImageSize | null;
  readonly fadeOnLoad: boolean;
  readonly onInteractionStart: () => void;
  readonly onInteractionEnd: () => void;
}

/** A work's picture, to zoom into. */
export const WorkDetailItemImage = memo(function WorkDetailItemImage(props: WorkDetailItemImageProps) {
  const { work, containerWidth, width, height, layout, placeholderSize, fadeOnLoad } = props;
  const session = useSession();
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const [hasWaited, setHasWaited] = useState(false);
  // How the picture began decides: it may lose the focus while it loads.
  const [startsHidden] = useState(fadeOnLoad);
  const [opacity] = useState(() => new Animated.Value(startsHidden ? 0 : 1));
  const [isFadedIn, setIsFadedIn] = useState(!startsHidden);
  const handleLoad = () => setIsLoaded(true);
  const tryAgain = () => setHasFailed(false);
  useCatchUp(tryAgain, hasFailed);

  useEffect(() => {
    if (!startsHidden) return undefined;
    const timer = setTimeout(() => setHasWaited(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [startsHidden]);

  const isDue = isLoaded || hasWaited;
  useEffect(() => {
    if (!isDue || !startsHidden) return undefined;
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: isReducedMotion() ? 0 : FADE_MS,
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
    });
    fade.start(({ finished }) => finished && setIsFadedIn(true));
    return () => fade.stop();
  }, [isDue, startsHidden, opacity]);

  if (hasFailed) {
    return (
      <IconButton
        color={darkColors.muted}
        icon={ErrorFilledIcon}
        label={t('retry')}
        onPress={tryAgain}
        size={16}
        style={{ width, height }}
      />
    );
  }

  const picture = getWorkImageInfo(work, { size: getWorkDetailImageSize(containerWidth) });
  return (
    <View style={[{ width, height }, !isLoaded && styles.awaited]}>
      {placeholderSize && !work.blockStatus && !(isLoaded && isFadedIn) ? (
        <FastImage
          height={height}
          resizeMode="cover"
          sourceUrl={getWorkImageInfo(work, { size: placeholderSize }).url}
          width={width}
        />
      ) : null}
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        {work.blockStatus ? (
          <BlockedWorkContent
            height={height}
            onLoad={handleLoad}
            size={layout === 'small' ? 'medium' : 'large'}
            width={width}
            work={work}
          />
        ) : (
          <ImageZoom
            accessibilityLabel={formatWorkTitle(work, getViewerProfile(session)?.id ?? null)}
            height={height}
            maxScale={5}
            minScale={1}
            onError={() => setHasFailed(true)}
            onInteractionEnd={props.onInteractionEnd}
            onInteractionStart={props.onInteractionStart}
            onLoad={handleLoad}
            resizeMode="cover"
            uri={picture.url}
            width={width}
            zoomOnDoubleTap={false}
          />
        )}
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  awaited: { backgroundColor: darkColors.panel1 },
});
