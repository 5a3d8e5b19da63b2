import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth } from '@/core/settings/thisPlatform';

import { TESTIMONIALS } from './missionContent';
import { TestimonialCard } from './TestimonialCard';

/** On a phone, six are enough. */
const NARROW_COUNT = 6;

export function Testimonials() {
  const isWide = isDesktopWidth(useWindowDimensions().width);
  const shown = isWide ? TESTIMONIALS : TESTIMONIALS.slice(0, NARROW_COUNT);
  return (
    <View style={isWide ? styles.rows : styles.column}>
      {shown.map((testimonial) => (
        <View key={testimonial.fullName} style={styles.card}>
          <TestimonialCard {...testimonial} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: 20 },
  rows: {
    width: '100%',
    maxWidth: 1180,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 40,
    paddingHorizontal: 20,
  },
  card: { width: '100%', maxWidth: 340, marginBottom: 40 },
});
