import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAdjustProps } from '@/platform/adjustProps';
import { PanArea } from '@/platform/PanArea';
import { useTheme } from '@/ui/theme/themes';

const KNOB = 24;
/** What a finger can hit. */
const THUMB = 44;

interface RangeSliderProps {
  readonly min: number;
  readonly max: number;
  readonly low: number;
  readonly high: number;
  readonly lowLabel: string;
  readonly highLabel: string;
  /** How a screen reader says a value. */
  readonly renderValue: (value: number) => string;
  readonly onChange: (low: number, high: number) => void;
}

/** A track with two thumbs, which never pass each other. */
export function RangeSlider(props: RangeSliderProps) {
  const { min, max, low, high, onChange } = props;
  const { colors } = useTheme();
  const [length, setLength] = useState(0);
  const getPlace = (value: number) => `${((value - min) / (max - min)) * 100}%` as const;
  const shared = { ...props, length, getPlace };

  return (
    <View onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)} style={styles.slider}>
      <View style={[styles.line, { backgroundColor: colors.veryMuted }]} />
      <View
        style={[
          styles.line,
          { left: getPlace(low), right: getPlace(min + max - high), backgroundColor: colors.accent },
        ]}
      />
      <Thumb
        {...shared}
        from={min}
        // Where both stand at the upper end, only this one has somewhere to go.
        isOnTop={low > (min + max) / 2}
        label={props.lowLabel}
        onMove={(value) => onChange(value, high)}
        to={high}
        value={low}
      />
      <Thumb
        {...shared}
        from={low}
        label={props.highLabel}
        onMove={(value) => onChange(low, value)}
        to={max}
        value={high}
      />
    </View>
  );
}

interface ThumbProps extends Pick<RangeSliderProps, 'min' | 'max' | 'renderValue'> {
  readonly value: number;
  /** The values between which it moves. */
  readonly from: number;
  readonly to: number;
  readonly label: string;
  readonly length: number;
  readonly isOnTop?: boolean;
  readonly getPlace: (value: number) => `${number}%`;
  readonly onMove: (value: number) => void;
}

function Thumb(props: ThumbProps) {
  const { value, min, max, from, to, label, length, isOnTop, getPlace, renderValue, onMove } = props;
  const { colors } = useTheme();
  const startRef = useRef(value);

  const move = (wanted: number) => {
    const stepped = min + Math.round(wanted - min);
    const next = Math.min(Math.max(stepped, from), to);
    if (next !== value) onMove(next);
  };

  return (
    <PanArea
      horizontal
      onBegin={() => {
        startRef.current = value;
      }}
      onMove={({ dx }) => move(startRef.current + (dx / (length || 1)) * (max - min))}
    >
      <View
        {...getAdjustProps((by) => move(value + by))}
        accessibilityLabel={label}
        accessibilityRole="adjustable"
        aria-valuemax={to}
        aria-valuemin={from}
        aria-valuenow={value}
        aria-valuetext={renderValue(value)}
        style={[styles.thumb, { left: getPlace(value), zIndex: isOnTop ? 1 : 0 }]}
      >
        <View style={[styles.knob, { backgroundColor: colors.fg }]} />
      </View>
    </PanArea>
  );
}

const styles = StyleSheet.create({
  slider: { height: THUMB, marginHorizontal: KNOB / 2, justifyContent: 'center' },
  line: { position: 'absolute', right: 0, left: 0, height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    top: 0,
    marginLeft: -THUMB / 2,
    width: THUMB,
    height: THUMB,
    alignItems: 'center',
    justifyContent: 'center',
  },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2 },
});
