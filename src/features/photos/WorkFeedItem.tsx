import { memo, startTransition, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { markPictureShown } from '@/core/start/firstScreen';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { formatWorkTitle, isHiddenInList } from '@/domain/works/workRules';
import { SensitiveContentOverlay } from '@/features/safety/sensitive-content/SensitiveContentOverlay';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import type { RouteRecord } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { FADE_IN_DURATION } from '@/platform/fadeInDuration';
import { CachedImage } from '@/platform/images';
import { InertView } from '@/platform/InertView';
import { linkKeys } from '@/platform/linkKeys';
import { isReducedMotion } from '@/platform/motion';
import { plainBox } from '@/platform/plainBox';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { getWorkImageInfo, type WorkImageSize } from '@/ui/media/imageUrls';
import { handleWorkDetailLinkPress } from '@/ui/navigation/WorkDetailLink';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { BlockedWorkContent } from './BlockedWorkContent';
import type { ScrollPace } from './scrollPace';
import { SharedElement } from './SharedElement';
import { WorkFeedItemControls } from './WorkFeedItemControls';

/** What stands on a picture waits for it, but no longer than this. */
const PATIENCE = 1000;

export interface WorkFeedItemProps {
  readonly work: Work;
  /** The list that the work is shown in. */
  readonly collectionId?: string | null;
  readonly width: number;
  readonly height: number;
  /** Places the picture where the caller's own view serves as the tile's box: long lists count every view. */
  readonly frame?: Pick<ViewStyle, 'width' | 'height' | 'marginLeft' | 'marginTop'>;
  /** `false` for a screen that the member came back to. */
  readonly fadeIn?: boolean;
  /** What stands on the picture waits until the grid has slowed down. */
  readonly pace?: ScrollPace;
  readonly showLove?: boolean;
  readonly showPublicationCredit?: boolean;
  readonly isModerator?: boolean;
  /** Tells the parts of this tile from those of the same work's tile in another list. */
  readonly sharedElPrefix?: string;
  readonly onToggleLove?: (work: Work) => void;
  readonly onRefreshWork?: (slug: string) => void;
  /** Without a route the tile takes no presses. */
  readonly getWorkDetailRoute?: (work: Work) => RouteRecord;
  /** Called after the work was opened. */
  readonly onPress?: (event: unknown) => void;
  // For tiles of the callers' own.
  readonly focused?: boolean;
  readonly backgroundColor?: string;
}

/** Tiles are small: the smallest rendition serves any width. */
export function getWorkFeedImageSize(_width: number): WorkImageSize {
  return 'verySmall';
}

/** One work in a grid or row: its picture, and over it what the feed tells and offers. */
export const WorkFeedItem = memo(function WorkFeedItem(props: WorkFeedItemProps) {
  const { work, collectionId, width, height, frame, fadeIn = true } = props;
  const { sharedElPrefix = '', getWorkDetailRoute } = props;
  const session = useSession();
  const router = useRouter();
  const sensitive = useSensitiveContentState({
    key: work.slug,
    hasSensitiveContent: work.hasSensitiveContent && !work.blockStatus,
  });
  const [isSettled, setIsSettled] = useState(!fadeIn);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (isSettled) return undefined;
    const timer = setTimeout(() => setIsSettled(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isSettled]);

  const isRevealed = Boolean(sensitive.alwaysShowSensitive) || sensitive.showSensitive;
  const isCovered = sensitive.isSensitive && !isRevealed;
  const isHidden = collectionId ? isHiddenInList(session, work, collectionId) : false;
  const isDimmed = Boolean(work.deletedDate) || isHidden;

  const open = (event: unknown) => {
    if (!getWorkDetailRoute) return;
    const route = getWorkDetailRoute(work);
    router.navigate(route);
    const feedItemImageSize = getWorkFeedImageSize(width);
    handleWorkDetailLinkPress({ event, slug: work.slug, routeName: route.routeName, feedItemImageSize });
    props.onPress?.(event);
  };

  const picture = work.blockStatus ? (
    <BlockedWorkContent
      height={height}
      onLoad={() => setIsSettled(true)}
      size="small"
      width={width}
      work={work}
    />
  ) : (
    <CachedImage
      decoding="async"
      fadeDuration={fadeIn && !isReducedMotion() ? FADE_IN_DURATION : 0}
      onError={() => setHasFailed(true)}
      onLoad={() => {
        markPictureShown();
        startTransition(() => setIsSettled(true)); // the other pictures come first
        setHasFailed(false); // it comes by itself when the network is back
      }}
      source={{ uri: getWorkImageInfo(work, { size: getWorkFeedImageSize(width) }).url }}
      style={getWorkDetailRoute ? styles.picture : (frame ?? styles.picture)}
    />
  );

  const content = (
    <>
      <SharedElement id={sharedElPrefix + work.slug}>
        {getWorkDetailRoute ? (
          <Pressable
            accessibilityLabel={formatWorkTitle(work, getViewerProfile(session)?.id ?? null)}
            accessibilityRole="link"
            {...linkKeys}
            onPress={open}
            style={[plainBox, frame ?? styles.picture]}
          >
            {picture}
          </Pressable>
        ) : (
          picture
        )}
        {sensitive.isSensitive ? (
          <SensitiveContentOverlay
            containerStyle={frame}
            content={work}
            onRefreshContent={() => props.onRefreshWork?.(work.slug)}
            showBlur={false}
            showSensitive={isRevealed}
            size="small"
            toggleShowSensitive={sensitive.toggleShowSensitive}
          />
        ) : null}
      </SharedElement>
      {isSettled ? (
        <WorkFeedItemControls
          {...props}
          fadeIn={fadeIn}
          isCovered={isCovered}
          onToggleLove={props.showLove === false ? undefined : props.onToggleLove}
          sharedElPrefix={sharedElPrefix}
        />
      ) : null}
      {hasFailed ? (
        <View style={styles.center}>
          <ErrorFilledIcon color={darkColors.muted} size={16} />
        </View>
      ) : null}
    </>
  );
  if (!isDimmed) return frame ? content : <View style={{ width, height }}>{content}</View>;

  return (
    <View>
      <InertView inert style={[styles.dimmed, { width, height }]}>
        {content}
      </InertView>
      <View style={styles.center}>
        <View style={styles.label}>
          <Text color={darkColors.fg} size={14}>
            {t(isHidden ? 'hidden' : 'removed')}
          </Text>
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  dimmed: { opacity: 0.25 },
  picture: { width: '100%', height: '100%' },
  center: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  label: { paddingVertical: 5, paddingHorizontal: 10, borderRadius: 4, backgroundColor: darkColors.panel1 },
});
