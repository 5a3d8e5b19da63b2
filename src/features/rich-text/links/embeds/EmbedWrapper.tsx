import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

export const EMBED_WIDTH = 170;
export const EMBED_HEIGHT = 220;
export const EMBED_RADIUS = 8;

interface EmbedWrapperProps {
  readonly width?: number;
  readonly height?: number;
  readonly error?: Error | null;
  /** Nothing while the card's record loads. */
  readonly children?: ReactNode;
}

/** The frame of a card that has to load what it shows. */
export function EmbedWrapper(props: EmbedWrapperProps) {
  const { width = EMBED_WIDTH, height = EMBED_HEIGHT, error, children } = props;
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { width, height, backgroundColor: colors.panel1 }]}>
      {children ?? <View style={styles.state}>{error ? <NiceError error={error} /> : <Spinner2 />}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: EMBED_RADIUS, overflow: 'hidden' },
  state: { flex: 1, justifyContent: 'center' },
});
