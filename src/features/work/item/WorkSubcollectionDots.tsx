import { StyleSheet, View } from 'react-native';

import { range } from '@/core/lists';
import { darkColors } from '@/ui/theme/palette';

const MAX_DOTS = 5;

/** Says that a work stands for several: one dot for each of them, trailing off where there are more. */
export function WorkSubcollectionDots({ count }: { readonly count: number }) {
  const trailsOff = count > MAX_DOTS;
  return (
    <View style={styles.row}>
      {range(Math.min(count, MAX_DOTS)).map((index) => (
        <View
          key={index}
          style={[
            styles.dot,
            index > 0 && styles.other,
            trailsOff && index === MAX_DOTS - 2 && styles.smaller,
            trailsOff && index === MAX_DOTS - 1 && styles.smallest,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: darkColors.fg },
  other: { opacity: 0.5 },
  smaller: { transform: [{ scale: 0.75 }] },
  smallest: { transform: [{ scale: 0.5 }] },
});
