import { StyleSheet, View } from 'react-native';

import { darkColors, lightColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { Headshot, type PicturedProfile } from '../headshot/Headshot';

const DEFAULT_OFFSET = 12;

interface OverlappingHeadshotsProps {
  readonly profiles: readonly PicturedProfile[];
  readonly size: 30 | 40 | 50;
  /** Between the left edges of neighbours. */
  readonly offset?: number;
  readonly fadeAfterFirst?: boolean;
  readonly outlineColor?: string;
  readonly headshotBg?: string;
}

/** A few people in little space: round portraits that overlap, the first on top. */
export function OverlappingHeadshots(props: OverlappingHeadshotsProps) {
  const { profiles, size, fadeAfterFirst = true, outlineColor = '#ffffff66', headshotBg } = props;
  const offset = props.offset || DEFAULT_OFFSET;
  const { panel1 } = useTheme().theme === 'light' ? lightColors : darkColors;
  const ringSize = size + 2;

  return (
    <View style={{ height: ringSize, width: ringSize + offset * Math.max(0, profiles.length - 1) }}>
      {profiles
        .map((profile, index) => (
          <View
            key={profile.slug}
            style={[
              styles.ring,
              {
                left: index * offset,
                width: ringSize,
                height: ringSize,
                borderRadius: ringSize / 2,
                borderColor: outlineColor,
              },
            ]}
          >
            <View style={[styles.circle, { borderRadius: size / 2, backgroundColor: panel1 }]}>
              <View style={{ opacity: fadeAfterFirst && index > 0 ? 0.5 : 1 }}>
                <Headshot bg={headshotBg} profile={profile} size={size} />
              </View>
            </View>
          </View>
        ))
        .reverse()}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { position: 'absolute', top: 0, borderWidth: 1 },
  circle: { flex: 1, overflow: 'hidden' },
});
