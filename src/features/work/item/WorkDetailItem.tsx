import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isRecord } from '@/core/errors';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { isHiddenInList } from '@/domain/works/workRules';
import { SharedElement } from '@/features/photos/SharedElement';
import { SensitiveContentOverlay } from '@/features/safety/sensitive-content/SensitiveContentOverlay';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { InertView } from '@/platform/InertView';
import { useBoundCallback } from '@/ui/controls/useBoundCallback';
import type { WorkImageSize } from '@/ui/media/imageUrls';
import { LEGIBLE } from '@/ui/theme/legible';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { DoubleTap } from './DoubleTap';
import { useOverlayVisibility } from './useOverlayVisibility';
import { WorkDetailItemCredits } from './WorkDetailItemCredits';
import { WorkDetailItemImage, type WorkDetailLayout } from './WorkDetailItemImage';
import { WorkInteractionButtons } from './WorkInteractionButtons';
import { WorkPictureShade } from './WorkPictureShade';

/** Beside a picture with this much room on each side, the buttons need no shade. */
const MARGIN_WITHOUT_SHADE = 84;

export interface WorkDetailItemProps {
  readonly work: Work;
  /** The list that the work is shown in. */
  readonly collectionId: string;
  /** The work stands before that list, not in it. */
  readonly isUnlisted?: boolean;
  /** What that list says about the work's place in it. */
  readonly collectionEntry?: unknown;
  readonly layout: WorkDetailLayout;
  readonly containerWidth: number;
  readonly width: number;
  readonly height: number;
  /** How far the screen's header lies over the picture; a button below it could not be pressed. */
  readonly headerOverlap?: number;
  /** The member looks at this work. */
  readonly focused: boolean;
  /** The picture takes no part in the transition between screens. */
  readonly isOrphan?: boolean;
  /** One tap hides or shows what lies over the picture, two love the work. */
  readonly doubleTapLove?: boolean;
  readonly fadeOnBlur?: boolean;
  readonly fadeOnLoad?: boolean;
  readonly placeholderSize?: WorkImageSize | null;
  readonly sharedElPrefix?: string;
  readonly isModerator?: boolean;
  readonly showSecurityInfo?: boolean;
  readonly onZoomStart?: () => void;
  readonly onZoomEnd?: () => void;
  readonly onToggleLove?: (work: Work) => void;
  readonly onShowLoves?: (work: Work) => void;
  readonly onShowComments?: (work: Work) => void;
  readonly onShowCredits?: (work: Work) => void;
  readonly onShare?: (work: Work) => void;
  readonly onRefreshWork?: (slug: string) => void;
}

/** One work in full, with what a member can do with it. */
export const WorkDetailItem = memo(function WorkDetailItem(props: WorkDetailItemProps) {
  // Another work starts afresh: nothing of the last one's picture or taps is left.
  return <WorkDetailItemContent {...props} key={props.work.slug} />;
});

function WorkDetailItemContent(props: WorkDetailItemProps) {
  const { work, collectionId, layout, containerWidth, width, height, focused, fadeOnBlur } = props;
  const isSmall = layout === 'small';
  const isBlocked = Boolean(work.blockStatus);
  const session = useSession();
  const isHidden = !props.isUnlisted && isHiddenInList(session, work, collectionId);
  const isGone = Boolean(work.deletedDate) || isHidden;
  const idStart = `${props.sharedElPrefix ?? ''}${work.slug}`;

  const sensitive = useSensitiveContentState({
    key: work.slug,
    hasSensitiveContent: work.hasSensitiveContent,
  });
  const isSensitive = !isBlocked && sensitive.isSensitive;
  const isRevealed = Boolean(sensitive.alwaysShowSensitive) || sensitive.showSensitive;
  const isCovered = isSensitive && !isRevealed;

  const toggleLove = useBoundCallback(props.onToggleLove, work);
  const showLoves = useBoundCallback(props.onShowLoves, work);
  const showComments = useBoundCallback(props.onShowComments, work);
  const showCredits = useBoundCallback(props.onShowCredits, work);
  const share = useBoundCallback(props.onShare, work);
  const refreshWork = useBoundCallback(props.onRefreshWork, work.slug);

  const overlay = useOverlayVisibility(props);
  const { opacity } = overlay;
  // What can't be seen can't be pressed either: the touch goes to the picture.
  const isOverlayInert = !focused || overlay.isHidden;
  const fadedOpacity = fadeOnBlur
    ? overlay.focus.interpolate({ inputRange: [0, 1], outputRange: [0.2, 1] })
    : 1;

  const picture = (
    <SharedElement id={props.isOrphan ? `${idStart}-alone` : idStart} style={{ width, height }}>
      {isCovered ? null : (
        <WorkDetailItemImage
          containerWidth={containerWidth}
          fadeOnLoad={Boolean(props.fadeOnLoad)}
          height={height}
          layout={layout}
          onInteractionEnd={overlay.show}
          onInteractionStart={overlay.hide}
          placeholderSize={props.placeholderSize ?? null}
          width={width}
          work={work}
        />
      )}
      {(containerWidth - width) / 2 < MARGIN_WITHOUT_SHADE ? (
        <WorkPictureShade layout={layout} opacity={opacity} />
      ) : null}
      {isSensitive ? (
        <SensitiveContentOverlay
          buttonTop={isSmall ? props.headerOverlap : 80}
          content={work}
          onRefreshContent={refreshWork}
          showBlur={false}
          showSensitive={isRevealed}
          size={isSmall ? 'medium' : 'large'}
          toggleShowSensitive={sensitive.toggleShowSensitive}
        />
      ) : null}
    </SharedElement>
  );

  return (
    <View style={{ height }}>
      <InertView inert={isGone} style={styles.item}>
        <Animated.View style={[styles.content, { opacity: isGone ? 0.25 : fadedOpacity }]}>
          {props.doubleTapLove && !isSensitive && !isBlocked ? (
            <DoubleTap onDoubleTap={toggleLove} onSingleTap={overlay.toggle}>
              {picture}
            </DoubleTap>
          ) : (
            picture
          )}
          <SharedElement
            id={`${idStart}-buttons`}
            style={isSmall ? styles.buttonsBelow : styles.buttonsBeside}
          >
            <InertView inert={isOverlayInert} style={styles.touchable}>
              <Animated.View style={[styles.buttons, { opacity }]}>
                <View style={[styles.buttonsByState, { opacity: isBlocked ? 0 : isCovered ? 0.3 : 1 }]}>
                  <WorkInteractionButtons
                    collectionId={collectionId}
                    enabled={!isBlocked && !isCovered}
                    isModerator={Boolean(props.isModerator)}
                    onRefreshWork={refreshWork}
                    onShare={share}
                    onShowComments={showComments}
                    onShowLoves={showLoves}
                    onToggleLove={toggleLove}
                    showSecurityInfo={Boolean(props.showSecurityInfo)}
                    work={work}
                  />
                </View>
              </Animated.View>
            </InertView>
          </SharedElement>
          {isSmall && !isBlocked ? (
            <WorkDetailItemCredits
              containerWidth={containerWidth}
              focused={focused}
              idStart={idStart}
              isInert={isOverlayInert}
              onShowComments={showComments}
              onShowCredits={showCredits}
              opacity={opacity}
              subcollectionCount={getSubcollectionCount(props.collectionEntry)}
              work={work}
            />
          ) : null}
        </Animated.View>
      </InertView>
      {isGone ? (
        <View style={styles.state}>
          <View style={styles.stateLabel}>
            <Text color={darkColors.fg} size={18} weight={600}>
              {t(isHidden ? 'hidden' : 'removed')}
            </Text>
          </View>
        </View>
      ) : null}
    </View>
  );
}

/** How many works the one shown in a list stands for: those of its editorial, or of its poster's batch. */
function getSubcollectionCount(collectionEntry: unknown): number {
  if (!isRecord(collectionEntry)) return 1;
  return Number(collectionEntry.editorialCount || collectionEntry.postCount) || 1;
}

const styles = StyleSheet.create({
  item: { flex: 1 },
  content: { flex: 1, alignItems: 'center' },
  touchable: { pointerEvents: 'box-none' },
  buttons: { ...LEGIBLE, paddingBottom: 20, pointerEvents: 'box-none' },
  buttonsBelow: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'box-none' },
  buttonsBeside: { position: 'absolute', right: 20, top: 100, pointerEvents: 'box-none' },
  buttonsByState: { pointerEvents: 'box-none' },
  state: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  stateLabel: {
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: darkColors.panel1,
  },
});
