import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/theme/NiceError';
import { useTheme } from '@/ui/theme/themes';

interface EmbedWrapperProps {
  readonly width?: number;
  readonly height?: number;
  readonly error?: Error | null;
  /** Nothing while the card's record loads. */
  readonly children?: ReactNode;
}

/** The frame of a card that has to load what it shows. */
export function EmbedWrapper({ width = 170, height = 220, error, children }: EmbedWrapperProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { width, height, backgroundColor: colors.panel1 }]}>
      {error ? <NiceError colors={colors} error={error} /> : (children ?? <Spinner2 />)}
    </View>
  );
}

const styles = StyleSheet.create({ card: { justifyContent: 'center', borderRadius: 8, overflow: 'hidden' } });
