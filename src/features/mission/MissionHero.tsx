import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth, isMobileWidth } from '@/core/settings/thisPlatform';
import { AccentGradient, HeroGradient } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { MissionFilm } from './MissionFilm';

const TALLEST = 800;

/** Two words, of which one is crossed out. */
export function MissionHero() {
  const { width } = useWindowDimensions();
  const { colors } = useTheme();
  const height = Math.min(TALLEST, width * (isMobileWidth(width) ? 0.9 : 40 / 71));
  const size = isDesktopWidth(width) ? 100 : 42;

  return (
    <View style={[styles.hero, { height }]}>
      <View aria-hidden style={styles.background}>
        <MissionFilm opacity={0.4} />
        <AccentGradient style={styles.tint} />
        <View style={styles.fade}>
          <HeroGradient preserveAspectRatio={false} />
        </View>
      </View>
      <Text
        accessibilityLabel="Artist, not starving artist"
        accessibilityRole="header"
        adjustsFontSizeToFit
        center
        color={colors.fg}
        numberOfLines={1}
        size={size}
      >
        <Text textDecoration="line-through">Starving</Text>
        <Text weight={600}> Artist</Text>
      </Text>
      <Text center color={colors.offFg} lineHeight={1.4} size={16} style={styles.subtitle}>
        Our mission is to help artists of every level to grow, to find their people, and to live from what
        they make.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', justifyContent: 'center', gap: 14, paddingTop: 30, paddingHorizontal: 20 },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  tint: { ...StyleSheet.absoluteFill, opacity: 0.15 },
  fade: { position: 'absolute', right: 0, bottom: -1, left: 0, height: 240 },
  subtitle: { maxWidth: 520 },
});
