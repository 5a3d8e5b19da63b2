import { useDeferredValue } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { range } from '@/core/lists';
import type { Work } from '@/domain/works/work';
import { SharedElement } from '@/features/photos/SharedElement';
import { InertView } from '@/platform/InertView';
import { LEGIBLE } from '@/ui/theme/legible';
import { darkColors } from '@/ui/theme/palette';

import { CreditsAndInfo } from './CreditsAndInfo';

interface WorkDetailItemCreditsProps {
  readonly work: Work;
  /** How many works the collection's entry stands for. */
  readonly subcollectionCount: number;
  readonly idStart: string;
  readonly containerWidth: number;
  readonly focused: boolean;
  readonly isInert: boolean;
  readonly opacity: Animated.Value | Animated.AnimatedInterpolation<number>;
  readonly onShowComments: () => void;
  readonly onShowCredits: () => void;
}

/** Who made the work and what it is called, over the picture's lower edge. */
export function WorkDetailItemCredits(props: WorkDetailItemCreditsProps) {
  const { work, subcollectionCount, idStart, containerWidth, focused, opacity } = props;
  const hasDots = subcollectionCount > 1;
  // They fade in anyway: what a swipe must do at once gets done first.
  const hasCredits = useDeferredValue(focused) && focused;

  return (
    <>
      {hasDots ? (
        <Animated.View style={[styles.dots, { opacity }]}>
          <WorkSubcollectionDots count={subcollectionCount} />
        </Animated.View>
      ) : null}
      <SharedElement
        id={`${idStart}-credits`}
        style={[styles.credits, { width: containerWidth - 70, bottom: hasDots ? 10 : 0 }]}
      >
        <InertView inert={props.isInert} style={styles.touchable}>
          {/* Always there: what joins a fade that runs may miss its end, and stay faint. */}
          <Animated.View style={[styles.creditsContent, { opacity }]}>
            {hasCredits ? (
              <CreditsAndInfo
                onShowCaption={props.onShowComments}
                onShowCredits={props.onShowCredits}
                work={work}
              />
            ) : null}
          </Animated.View>
        </InertView>
      </SharedElement>
      <SharedElement id={`${idStart}-love`} style={[styles.corner, styles.topCorner]} />
      <SharedElement id={`${idStart}-mute`} style={[styles.corner, styles.bottomCorner]} />
    </>
  );
}

const MAX_DOTS = 5;

/** Says that a work stands for several: one dot for each of them, trailing off where there are more. */
export function WorkSubcollectionDots({ count }: { readonly count: number }) {
  const trailsOff = count > MAX_DOTS;
  return (
    <View style={styles.row}>
      {range(Math.min(count, MAX_DOTS)).map((index) => (
        <View
          key={index}
          style={[
            styles.dot,
            index > 0 && styles.other,
            trailsOff && index === MAX_DOTS - 2 && styles.smaller,
            trailsOff && index === MAX_DOTS - 1 && styles.smallest,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  touchable: { pointerEvents: 'box-none' },
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 30,
    paddingBottom: 15,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  credits: {
    position: 'absolute',
    left: 0,
    minHeight: 55,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  creditsContent: { ...LEGIBLE, paddingBottom: 10, paddingLeft: 10, pointerEvents: 'box-none' },
  corner: { position: 'absolute', right: 0, width: 90, height: 90, pointerEvents: 'none' },
  topCorner: { top: 0 },
  bottomCorner: { bottom: 0 },
  row: { flexDirection: 'row', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: darkColors.fg },
  other: { opacity: 0.5 },
  smaller: { transform: [{ scale: 0.75 }] },
  smallest: { transform: [{ scale: 0.5 }] },
});
