import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { Text } from '@/ui/theme/Text';

interface IconLabelProps {
  readonly icon: ComponentType<IconProps>;
  readonly iconSize?: number;
  readonly textSize?: number;
  readonly color: string;
  readonly children: string;
}

/** An icon and a word for a button; a long word is cut off before the button grows. */
export function IconLabel({ icon: Icon, iconSize = 24, textSize = 16, color, children }: IconLabelProps) {
  return (
    <View style={styles.label}>
      <Icon color={color} size={iconSize} />
      <Text
        color={color}
        maxFontSizeMultiplier={1.4} // two buttons stand side by side
        numberOfLines={1}
        size={textSize}
        style={styles.text}
        weight={600}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 7 },
  text: { flexShrink: 1 },
});
