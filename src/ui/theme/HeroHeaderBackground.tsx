import { StyleSheet, View } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import { useAppInsets } from '@/platform/safeArea';
import { HeroCard } from '@/ui/media/HeroCard';

import { ClientOnly } from './ClientOnly';
import { HERO_GRADIENT_HEIGHT, HERO_GRADIENT_WIDTH, HeroGradient } from './gradients';
import { useTheme } from './themes';

/** Width to height. */
export const HERO_ASPECT_RATIO = 7 / 3;

interface HeroHeaderBackgroundProps {
  readonly heroUuid?: string | null;
  /** `false` for a picture that starts at the very top of its parent. */
  readonly showNavPlaceholder?: boolean;
}

/** The picture behind the header of a profile or a call. */
export function HeroHeaderBackground({ heroUuid, showNavPlaceholder }: HeroHeaderBackgroundProps) {
  const { isDesktop } = useTheme();
  const insets = useAppInsets();
  const { topNavHeight } = useNavDimensions();
  const top = showNavPlaceholder === false ? 0 : insets.top + topNavHeight;

  const hero = (
    <HeroCard
      aspectRatio={HERO_ASPECT_RATIO}
      borderRadius={0}
      heroUuid={heroUuid}
      shadeOpacity={0}
      size={isDesktop ? 'large' : 'medium'}
    />
  );

  return (
    <ClientOnly>
      <View style={[styles.header, { top }]}>
        {top > 0 ? <View style={[styles.copy, { top: -top }]}>{hero}</View> : null}
        {hero}
        <View style={styles.fade}>
          <View style={styles.fadeBand}>
            <HeroGradient />
          </View>
          {isDesktop ? <View style={styles.fadeFoot} /> : null}
        </View>
      </View>
    </ClientOnly>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', left: 0, right: 0 },
  copy: { position: 'absolute', left: 0, right: 0, opacity: 0.25 },
  // One pixel lower than the picture, or its last row would shine through as a line.
  fade: { position: 'absolute', left: 0, right: 0, bottom: -1 },
  fadeBand: { width: '100%', aspectRatio: HERO_GRADIENT_WIDTH / HERO_GRADIENT_HEIGHT },
  fadeFoot: { width: '100%', aspectRatio: 20, backgroundColor: '#000000' },
});
