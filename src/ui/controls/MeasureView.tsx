import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';

interface MeasureViewProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: (layout: LayoutRectangle) => ReactNode;
}

/** A box whose content knows the box's size. */
export function MeasureView({ style, children }: MeasureViewProps) {
  const [layout, setLayout] = useState<LayoutRectangle | null>(null);
  const measure = (next: LayoutRectangle) => {
    // Under another screen a browser measures nothing; the content stays as it was.
    if (next.width > 0 || next.height > 0) setLayout(next);
  };
  return (
    <View onLayout={({ nativeEvent }) => measure(nativeEvent.layout)} style={style}>
      {layout && children(layout)}
    </View>
  );
}
