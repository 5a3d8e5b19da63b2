import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { useAppInsets } from '@/platform/safeArea';
import { HeroGradient } from '@/ui/theme/gradients';
import { SlideIn } from '@/ui/theme/SlideIn';

export interface StartStepButtonsProps {
  /** Lets the content fade out above the buttons. */
  readonly hasFade: boolean;
  readonly maxWidth?: number;
  readonly minHeight?: number;
  /** Above the system's own bar; "small" where a link to skip the step is the last of them. */
  readonly paddingBottom?: number | 'small';
  readonly paddingHorizontal?: number;
  readonly children?: ReactNode;
}

/** Holds a step's buttons at the lower end of its frame. */
export function StartStepButtons(props: StartStepButtonsProps) {
  const { maxWidth = 400, minHeight = 48, paddingHorizontal = 15 } = props;
  const { width } = useWindowDimensions();
  const { bottom } = useAppInsets();
  const [small, usual] = isMobileWidth(width) ? [5, 15] : [15, 50];
  const paddingBottom = bottom + (props.paddingBottom === 'small' ? small : props.paddingBottom || usual);

  return (
    <SlideIn amount={0} delay={100} duration={300} style={{ paddingBottom }}>
      {props.hasFade ? (
        <View style={styles.fade}>
          <HeroGradient preserveAspectRatio={false} />
        </View>
      ) : null}
      <View style={[styles.row, { minHeight }]}>
        <View style={[styles.column, { maxWidth, paddingHorizontal }]}>{props.children}</View>
      </View>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    bottom: '100%',
    width: '100%',
    maxHeight: 201,
    aspectRatio: 10,
    marginBottom: -1,
    pointerEvents: 'none',
  },
  row: { alignItems: 'center' },
  column: { width: '100%', minWidth: 320 },
});
