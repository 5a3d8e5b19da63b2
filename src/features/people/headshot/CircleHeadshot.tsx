import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import type { Profile } from '@/domain/profile/profile';
import { darkColors } from '@/ui/theme/palette';

import { Headshot, type PicturedProfile } from './Headshot';

const SMALL = 48;
const BIG = 88;

interface CircleHeadshotProps {
  readonly profile: PicturedProfile & Pick<Profile, 'profileLevel'>;
  readonly size: number;
  readonly hideRing?: boolean;
}

/** A round picture with a ring that tells the member's level. */
export function CircleHeadshot({ profile, size, hideRing }: CircleHeadshotProps) {
  if (size === SMALL || size === BIG) {
    return <RingedHeadshot hideRing={hideRing ?? false} profile={profile} size={size} />;
  }
  // Every other size is the small one, larger or smaller.
  return (
    <View style={{ width: size, height: size }}>
      <View style={[styles.scaled, { transform: [{ scale: size / SMALL }] }]}>
        <RingedHeadshot
          hideRing={hideRing ?? profile.profileLevel === 'basic'}
          profile={profile}
          size={SMALL}
        />
      </View>
    </View>
  );
}

function RingedHeadshot({ profile, size, hideRing }: Required<CircleHeadshotProps>) {
  const isBasic = profile.profileLevel === 'basic';
  const borderColor = isBasic && !hideRing ? 'rgba(255, 255, 255, 0.3)' : 'transparent';
  return (
    <View style={[styles.frame, { width: size, height: size, borderColor }]}>
      <View style={styles.picture}>
        <Headshot profile={profile} size={size - 8} />
      </View>
      {isBasic || hideRing ? null : <LevelRing isElite={profile.profileLevel === 'elite'} size={size} />}
    </View>
  );
}

function LevelRing({ size, isElite }: { readonly size: number; readonly isElite: boolean }) {
  const id = useId();
  const start = isElite ? darkColors.eliteRingGradEnd : darkColors.proRingGradEnd;
  const end = isElite ? darkColors.eliteRingGradStart : darkColors.proRingGradStart;
  return (
    <Svg height={size} style={styles.ring} width={size}>
      <Defs>
        <LinearGradient id={id}>
          <Stop offset="0" stopColor={start} />
          <Stop offset="1" stopColor={end} />
        </LinearGradient>
      </Defs>
      <Circle
        cx={size / 2}
        cy={size / 2}
        fill="none"
        r={size / 2 - 1}
        stroke={`url(#${id})`}
        strokeWidth={2}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  scaled: { width: SMALL, height: SMALL, transformOrigin: 'top left' },
  frame: { padding: 2, borderWidth: 2, borderRadius: 100 },
  picture: { borderRadius: 100, overflow: 'hidden' },
  ring: { position: 'absolute', top: -2, left: -2, transform: [{ rotate: '-45deg' }] },
});
