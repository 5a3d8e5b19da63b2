import { StyleSheet, View } from 'react-native';

import { RightArrowIcon } from '@/ui/icons/RightArrowIcon';
import { GradientText } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';

const GRADIENT = {
  startColor: '#b585fd',
  endColor: '#4ae5f5',
  startPoint: { x: 0, y: 0 },
  endPoint: { x: 1, y: 0 },
} as const;

/** How a way on looks. What is around it takes the press, and says the label: nobody can read a gradient aloud. */
export function GradientTextArrowButton({ label }: { readonly label: string }) {
  const words = (
    <Text numberOfLines={1} size={16} weight={500}>
      {label}
    </Text>
  );
  return (
    <View aria-hidden style={styles.row}>
      <View>
        <View style={styles.measure}>{words}</View>
        <GradientText
          gradientProps={GRADIENT}
          gradientStyle={styles.gradient}
          style={StyleSheet.absoluteFill}
        >
          {words}
        </GradientText>
      </View>
      <RightArrowIcon color="gradient" size={28} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  measure: { opacity: 0 }, // the gradient is as large as the words
  gradient: { flex: 1 },
});
