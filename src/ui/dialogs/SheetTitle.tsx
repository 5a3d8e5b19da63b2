/*
 * Draws a sheet's title as centred header text inside fixed padding, at size 18 and weight 600
 * unless told otherwise; colour, line limit and the string itself pass straight to the themed
 * text.
 */
import { StyleSheet, View } from 'react-native';

import { Text, type TextStyleProps } from '@/ui/theme/Text';

interface SheetTitleProps extends Pick<TextStyleProps, 'color' | 'size' | 'weight'> {
  readonly numberOfLines?: number;
  readonly children: string;
}

/** Heads a sheet. */
export function SheetTitle({ size = 18, weight = 600, ...props }: SheetTitleProps) {
  return (
    <View style={styles.title}>
      <Text accessibilityRole="header" center size={size} weight={weight} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { paddingTop: 24, paddingBottom: 16, paddingHorizontal: 20 } });
