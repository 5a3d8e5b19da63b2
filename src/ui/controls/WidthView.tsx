import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { getLayout } from '@/platform/measure';

interface WidthViewProps {
  readonly children: (width: number) => ReactNode;
}

/** A box whose content knows how wide the box is. Most are as wide as the window: so it stands from the first drawing on. */
export function WidthView({ children }: WidthViewProps) {
  const window = useWindowDimensions();
  const boxRef = useRef<View>(null);
  const [width, setWidth] = useState(window.width);
  const measure = (layout: { readonly width: number } | null) => {
    // Under another screen a browser measures nothing; the content stays as it was.
    if (!layout?.width) return;
    // A phone gives its window other fractions than a box as wide, and a sliding box has some of its own: nobody sees these.
    setWidth((last) => (Math.abs(layout.width - last) < 0.5 ? last : layout.width));
  };
  useLayoutEffect(() => measure(getLayout(boxRef)), []);

  return (
    <View onLayout={({ nativeEvent }) => measure(nativeEvent.layout)} ref={boxRef}>
      {children(width)}
    </View>
  );
}
