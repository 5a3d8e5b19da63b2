import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

/** From blue over violet to pink, and dark towards its lower end. It fills what it stands in. */
export function BackdropGradient() {
  const id = useId();
  return (
    <View style={styles.backdrop}>
      <Svg height="100%" preserveAspectRatio="xMinYMin slice" viewBox="0 0 1440 544" width="100%">
        <Defs>
          <LinearGradient
            gradientUnits="userSpaceOnUse"
            id={`${id}-colors`}
            x1="-82.8956"
            x2="1039.09"
            y1="397.097"
            y2="-319.476"
          >
            <Stop offset="0" stopColor="#00D1FF" />
            <Stop offset="0.380208" stopColor="#7B61FF" />
            <Stop offset="1" stopColor="#FA00FF" />
          </LinearGradient>
          <LinearGradient gradientUnits="userSpaceOnUse" id={`${id}-shade`} x1="0" x2="0" y1="0" y2="544">
            <Stop offset="0" stopColor="#000000" stopOpacity="0" />
            <Stop offset="1" stopColor="#000000" />
          </LinearGradient>
        </Defs>
        <Rect fill={`url(#${id}-colors)`} height="518.367" width="1457.26" x="-16" y="0" />
        <Rect fill={`url(#${id}-shade)`} height="544" width="1461" x="-16" y="0" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.5, pointerEvents: 'none' },
});
