import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MaskProps } from './Mask.types';

/** Fills the text with the gradient of the first child, which itself only takes its room. */
export function Mask({ mask, style, children }: MaskProps) {
  const textRef = useRef<View>(null);
  const paintRef = useRef<View>(null);

  useLayoutEffect(() => {
    const text = textRef.current as unknown as HTMLElement | null;
    const paint = (paintRef.current as unknown as HTMLElement | null)?.firstElementChild;
    if (!text || !paint) return;
    const { backgroundImage, width, height } = getComputedStyle(paint);
    Object.assign(text.style, {
      backgroundImage,
      backgroundSize: `${width} ${height}`,
      backgroundRepeat: 'no-repeat',
      backgroundClip: 'text',
      webkitTextFillColor: 'transparent',
    });
    // Browsers leave out texts that are positioned.
    for (const part of text.querySelectorAll<HTMLElement>('*')) part.style.position = 'static';
  });

  return (
    <View style={style}>
      <View aria-hidden ref={paintRef} style={styles.paint}>
        {children}
      </View>
      {/* On the phone a mask is silent too. */}
      <View aria-hidden ref={textRef} style={StyleSheet.absoluteFill}>
        {mask}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ paint: { flexGrow: 1, opacity: 0 } });
