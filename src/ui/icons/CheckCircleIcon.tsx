import { StyleSheet, View } from 'react-native';

import { CheckThickIcon } from './CheckThickIcon';

interface CheckCircleIconProps {
  readonly size: number;
  readonly bg: string;
  readonly color: string;
}

/** A check mark on a full circle. */
export function CheckCircleIcon({ size, bg, color }: CheckCircleIconProps) {
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: bg };
  return (
    <View style={[styles.circle, circle]}>
      <CheckThickIcon color={color} size={(size * 9) / 16} />
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
