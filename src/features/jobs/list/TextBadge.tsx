import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';

interface TextBadgeProps {
  readonly children: string;
  readonly textSize: number;
  readonly color: string;
  readonly bg?: string;
  readonly borderColor?: string;
  readonly paddingVertical?: number;
  readonly paddingHorizontal?: number;
}

/** A word in a frame, such as how a job post stands. */
export function TextBadge({ children, textSize, color, bg, borderColor, ...padding }: TextBadgeProps) {
  return (
    <View style={[styles.badge, padding, { backgroundColor: bg, borderColor: borderColor ?? color }]}>
      <Text center color={color} size={textSize} weight={500}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ badge: { borderWidth: 1, borderRadius: 4 } });
