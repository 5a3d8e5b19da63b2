import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { inWindow } from '@/platform/measure';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

const DEFAULT_TOOLTIP_WIDTH = 200;
const POINTER = 10;

interface TooltipProps {
  readonly visible: boolean;
  readonly placement: string;
  readonly tip: ReactNode;
  readonly bg: string;
  readonly width?: number;
  /** What the bubble points at. */
  readonly children?: ReactNode;
}

/** A small bubble above or below a view. */
export function Tooltip({ visible, children, ...bubbleProps }: TooltipProps) {
  const anchorRef = useRef<View>(null);
  return (
    <View ref={anchorRef} style={visible && styles.raised}>
      {children}
      {visible ? <Bubble {...bubbleProps} anchorRef={anchorRef} /> : null}
    </View>
  );
}

interface BubbleProps extends Omit<TooltipProps, 'visible' | 'children'> {
  readonly anchorRef: RefObject<View | null>;
}

function Bubble({ anchorRef, placement, tip, bg, ...props }: BubbleProps) {
  if (placement !== 'top' && placement !== 'bottom')
    throw new InvariantError(`Placement ${placement} not implemented`);

  const { colors } = useTheme();
  const width = (props.width ?? DEFAULT_TOOLTIP_WIDTH) * useTextScale();
  const overflow = useRightOverflow(anchorRef, width);
  if (overflow === null) return null;

  const isBelow = placement === 'bottom';
  const pointer = (
    <View
      style={[
        styles.pointer,
        {
          left: width / 2 - POINTER / 2 + overflow,
          backgroundColor: bg,
          transform: [{ translateY: isBelow ? POINTER / 2 : -POINTER / 2 }, { rotate: '45deg' }],
        },
      ]}
    />
  );

  return (
    <View
      style={[
        styles.bubble,
        isBelow ? styles.below : styles.above,
        { width, marginLeft: -width / 2 - overflow },
      ]}
    >
      {isBelow ? pointer : null}
      <Alert says={typeof tip === 'string' ? tip : ''} style={[styles.body, { backgroundColor: bg }]}>
        {typeof tip === 'string' ? (
          <Text color={colors.fg} lineHeight={1.3} size={12}>
            {tip}
          </Text>
        ) : (
          tip
        )}
      </Alert>
      {isBelow ? null : pointer}
    </View>
  );
}

/** How far a bubble in the middle of its anchor would reach beyond the window; `null` until that is known. */
function useRightOverflow(anchorRef: RefObject<View | null>, width: number): number | null {
  const windowWidth = useWindowDimensions().width;
  const [overflow, setOverflow] = useState<number | null>(null);

  useEffect(() => {
    let isCurrent = true;
    void inWindow(anchorRef).then((anchor) => {
      if (isCurrent && anchor)
        setOverflow(Math.max(0, anchor.x + anchor.width / 2 + width / 2 - windowWidth));
    });
    return () => {
      isCurrent = false;
    };
  }, [anchorRef, width, windowWidth]);

  return overflow;
}

const styles = StyleSheet.create({
  raised: { zIndex: 1 },
  bubble: { position: 'absolute', left: '50%' },
  below: { top: '100%' },
  above: { bottom: '100%' },
  body: { paddingHorizontal: 15, paddingVertical: 10, borderRadius: 8 },
  pointer: { width: POINTER, height: POINTER },
});
