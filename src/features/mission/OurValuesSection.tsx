import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { ImageAsset } from '@/ui/media/ImageAsset';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { MissionFilm } from './MissionFilm';
import { MissionHeading } from './MissionHeading';

const PICTURE_RATIO = 431 / 531;

export function OurValuesSection() {
  const isWide = isDesktopWidth(useWindowDimensions().width);
  return (
    <View style={[styles.section, { gap: isWide ? 100 : 60 }]}>
      <MissionHeading sizes={[56, 36]}>Our Values</MissionHeading>
      <Value
        heading="Art speaks for itself"
        picture={<Picture name="missionArt" />}
        text="The work comes first. Whoever made it, wherever they are from, it hangs on the same wall."
      />
      <Value
        heading="Community is essential"
        isMirrored
        picture={<Picture name="missionCommunity" />}
        text="Nobody makes a picture alone. We look after a network in which every connection stands for something that was made together."
      />
      <Value
        heading="Artists come first"
        picture={
          <View style={[styles.film, { width: isWide ? 350 : 250 }]}>
            <MissionFilm />
          </View>
        }
        text="We answer to our members and to nobody else. That keeps us independent, and it keeps us honest."
      />
    </View>
  );
}

interface ValueProps {
  readonly heading: string;
  readonly text: string;
  readonly picture: ReactNode;
  /** On a wide window, the words stand on the left. */
  readonly isMirrored?: boolean;
}

function Value({ heading, text, picture, isMirrored }: ValueProps) {
  const isWide = isDesktopWidth(useWindowDimensions().width);
  const { colors } = useTheme();
  const align = isWide ? 'left' : 'center';
  return (
    <View style={[isWide ? styles.wide : styles.column, isWide && isMirrored && styles.mirrored]}>
      <View aria-hidden>{picture}</View>
      <View style={styles.texts}>
        <Text
          accessibilityRole="header"
          align={align}
          color={colors.fg}
          lineHeight={1.3}
          size={24}
          weight={600}
        >
          {heading}
        </Text>
        <Text align={align} color={colors.semiMuted} lineHeight={1.5} size={16}>
          {text}
        </Text>
      </View>
    </View>
  );
}

function Picture({ name }: { readonly name: 'missionArt' | 'missionCommunity' }) {
  const width = isDesktopWidth(useWindowDimensions().width) ? 300 : 200;
  return (
    <View style={styles.picture}>
      <ImageAsset height={width / PICTURE_RATIO} name={name} resizeMode="cover" width={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingVertical: 60, paddingHorizontal: 25 },
  column: { alignItems: 'center', gap: 24 },
  wide: { flexDirection: 'row', alignItems: 'center', gap: 80 },
  mirrored: { flexDirection: 'row-reverse' },
  texts: { maxWidth: 380, gap: 10 },
  picture: { overflow: 'hidden', borderRadius: 10 },
  film: { aspectRatio: 2, overflow: 'hidden', borderRadius: 10 },
});
