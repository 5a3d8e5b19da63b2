import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Spinner2 } from '@/ui/controls/Spinner2';
import type { ImageSize } from '@/ui/media/imageSizes';

import { getAlpha } from './cropping';

interface CropFrameProps {
  readonly view: ImageSize;
  readonly frame: ImageSize;
  readonly isRound: boolean;
  readonly color: string;
  readonly borderColor: string;
  readonly borderWidth: number;
  /** How much shows outside the frame. */
  readonly opacity: number;
  readonly loading: boolean;
}

/** Dims everything around the frame, and the frame too while it is busy. */
export function CropFrame(props: CropFrameProps) {
  const { view, frame, isRound, color, borderColor, borderWidth, opacity, loading } = props;
  const alpha = getAlpha(opacity);
  const borderRadius = isRound ? Math.max(frame.width, frame.height) : 0;

  return (
    <View style={styles.cover}>
      <Svg height={view.height} style={styles.mask} width={view.width}>
        <Path
          d={`M0 0H${view.width}V${view.height}H0Z${getHole(view, frame, isRound)}`}
          fill={color}
          fillOpacity={1 - parseInt(alpha || 'ff', 16) / 255}
          fillRule="evenodd"
        />
      </Svg>
      <View style={[styles.frame, frame, { borderColor, borderWidth, borderRadius }]}>
        {loading ? (
          <View style={[styles.busy, { backgroundColor: color + alpha, borderRadius }]}>
            <Spinner2 />
          </View>
        ) : null}
      </View>
    </View>
  );
}

function getHole(view: ImageSize, { width, height }: ImageSize, isRound: boolean): string {
  const left = (view.width - width) / 2;
  const top = (view.height - height) / 2;
  if (!isRound) return `M${left} ${top}h${width}v${height}h${-width}Z`;
  const arc = (way: number) => `a${width / 2} ${height / 2} 0 0 1 ${width * way} 0`;
  return `M${left} ${view.height / 2}${arc(1)}${arc(-1)}Z`;
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mask: { position: 'absolute', top: 0, left: 0 },
  frame: { overflow: 'hidden' },
  busy: { flex: 1, justifyContent: 'center' },
});
