import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';

import { getLayout } from '@/platform/measure';
import type { Size } from '@/ui/theme/ScrollContext';

interface MeasuredViewProps {
  readonly ref: RefObject<View | null>;
  readonly onLayout: (event: LayoutChangeEvent) => void;
}

/** The size that a view has first, and what the view needs to be measured. Later sizes change nothing. */
export function useFirstSize(): readonly [Size | null, MeasuredViewProps] {
  const ref = useRef<View>(null);
  const [size, setSize] = useState<Size | null>(null);
  const measure = (found: Size | null) => {
    // Under another screen a browser measures nothing.
    if (found?.width && found.height)
      setSize((first) => first ?? { width: found.width, height: found.height });
  };
  // The event comes a few pictures later: so long the screen would be empty.
  useLayoutEffect(() => measure(getLayout(ref)), []);
  return [size, { ref, onLayout: ({ nativeEvent }) => measure(nativeEvent.layout) }];
}
