import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useTheme } from '@/ui/theme/themes';

interface SheetBackgroundOptions {
  /** Drawn above the sheet's face, which hides its lowest part. */
  readonly aboveContent?: ReactNode;
  readonly aboveContentHeight?: number;
  readonly borderRadius?: number;
}

/** How far the content above reaches under the face, so that nothing shows at the rounded corners. */
const OVERLAP = 50;

/** Makes a background for a `ContentModal`. Build it while a module loads: a new one is a new view. */
export function createCustomSheetBackgroundComponent(options: SheetBackgroundOptions = {}) {
  const { aboveContent, aboveContentHeight = 0, borderRadius = 40 } = options;

  return function CustomBackground() {
    const { colors } = useTheme();
    if (aboveContent && !aboveContentHeight) throw new InvariantError('No height provided for above content');

    return (
      <View style={styles.background}>
        {aboveContent ? (
          <View style={[styles.above, { height: aboveContentHeight + OVERLAP }]}>{aboveContent}</View>
        ) : null}
        <View
          style={[
            styles.face,
            {
              top: aboveContentHeight,
              backgroundColor: colors.bg,
              borderTopLeftRadius: borderRadius,
              borderTopRightRadius: borderRadius,
            },
          ]}
        />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  above: { position: 'absolute', top: 0, left: 0, right: 0 },
  face: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
