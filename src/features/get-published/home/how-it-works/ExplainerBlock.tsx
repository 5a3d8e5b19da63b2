import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

const BLOCK_WIDTH = 320;
export const BLOCK_HEIGHT = 240;
export const BLOCK_GAP = 10;

/** The drawing that runs on behind all blocks and the gaps between them. */
const BAND = { width: 2079, height: 294 };

const BAND_COLORS = [
  [0, '#FA00FF'],
  [0.140625, '#5187FF'],
  [0.255208, '#00D1FF'],
  [0.416667, '#7B61FF'],
  [0.640625, '#FA00FF'],
  [0.78125, '#00D1FF'],
] as const;

interface ExplainerBlockProps {
  /** From the left, 0 first. */
  readonly place: number;
  readonly children?: ReactNode;
}

/** One block of the strip, on its own part of the band. */
export function ExplainerBlock({ place, children }: ExplainerBlockProps) {
  return (
    <View style={styles.block}>
      <View style={StyleSheet.absoluteFill}>
        <Band left={place * (BLOCK_WIDTH + BLOCK_GAP)} />
      </View>
      {children}
    </View>
  );
}

/** Draws no more than the block shows: the whole band would fill the memory of a small phone. */
function Band({ left }: { readonly left: number }) {
  const gradientId = useId();
  const top = (BAND.height - BLOCK_HEIGHT) / 2;
  return (
    <Svg height={BLOCK_HEIGHT} viewBox={`${left} ${top} ${BLOCK_WIDTH} ${BLOCK_HEIGHT}`} width={BLOCK_WIDTH}>
      <Defs>
        <LinearGradient
          gradientUnits="userSpaceOnUse"
          id={gradientId}
          x1={-95.1924}
          x2={787.842}
          y1={176.878}
          y2={-891.221}
        >
          {BAND_COLORS.map(([offset, color]) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect
        fill={`url(#${gradientId})`}
        height={BAND.height - 1}
        opacity={0.5}
        rx={10}
        stroke="#40474F"
        width={BAND.width - 1}
        x={0.5}
        y={0.5}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  block: { width: BLOCK_WIDTH, height: BLOCK_HEIGHT, borderRadius: 10, overflow: 'hidden' },
});
