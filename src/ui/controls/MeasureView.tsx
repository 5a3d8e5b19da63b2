import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';

import { getLayout } from '@/platform/measure';

const MEASURES = ['x', 'y', 'width', 'height'] as const;

interface MeasureViewProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: (layout: LayoutRectangle) => ReactNode;
}

/** A box whose content knows the box's size. */
export function MeasureView({ style, children }: MeasureViewProps) {
  const boxRef = useRef<View>(null);
  const [layout, setLayout] = useState<LayoutRectangle | null>(null);
  const measure = (next: LayoutRectangle | null) => {
    // Under another screen a browser measures nothing; the content stays as it was.
    if (!next || (next.width === 0 && next.height === 0)) return;
    setLayout((last) => (last && MEASURES.every((name) => last[name] === next[name]) ? last : next));
  };
  // The event comes a few pictures later: so long the screen would be empty.
  useLayoutEffect(() => measure(getLayout(boxRef)), []);

  return (
    <View onLayout={({ nativeEvent }) => measure(nativeEvent.layout)} ref={boxRef} style={style}>
      {layout && children(layout)}
    </View>
  );
}
