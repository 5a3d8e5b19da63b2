/*
 * Centres a white, filled logo on a coloured disc; the share icons supply the logo and the colour.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

interface ServiceCircleProps {
  readonly logo: ComponentType<{ color?: string; size?: number; weight?: 'fill' }>;
  readonly bg: string;
  readonly size: number;
}

/** The logo of another service on its own colour. */
export function ServiceCircle({ logo: Logo, bg, size }: ServiceCircleProps) {
  // Half the size as radius makes the square a circle: at 50 the radius is 25 and the logo 28.
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2, backgroundColor: bg }]}>
      <Logo color="#ffffff" size={size * 0.56} weight="fill" />
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
