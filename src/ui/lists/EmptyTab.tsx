/*
 * Shows a centred panel with a muted message, then an optional smaller line and an optional
 * action. The theme supplies the panel and text colours.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface EmptyTabProps {
  readonly text: string;
  readonly subtext?: string;
  /**
   * A lower limit, not a fixed height: longer content makes the panel grow.
   */
  readonly minHeight?: number;
  /** What to do about it. */
  readonly children?: ReactNode;
}

/** Stands where a tab has nothing to show. */
export function EmptyTab({ text, subtext, minHeight = 300, children }: EmptyTabProps) {
  const { colors } = useTheme();
  // An empty subtext or absent children render null, so they take up no gap and no empty action
  // box is left behind.
  return (
    <View style={[styles.panel, { minHeight, backgroundColor: colors.panel1 }]}>
      <Text center color={colors.mutedText} size={16} weight={500}>
        {text}
      </Text>
      {subtext ? (
        <Text center color={colors.mutedText} size={14}>
          {subtext}
        </Text>
      ) : null}
      {children ? <View style={styles.action}>{children}</View> : null}
    </View>
  );
}

/**
 * The panel fills its parent up to 500 wide and is centred beyond that; the action stops at 280.
 */
const styles = StyleSheet.create({
  panel: {
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 20,
    borderRadius: 10,
  },
  action: { width: '100%', maxWidth: 280, marginTop: 10 },
});
