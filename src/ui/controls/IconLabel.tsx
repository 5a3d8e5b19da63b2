import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { Text } from '@/ui/theme/Text';
import { useIsCramped } from '@/ui/theme/useTextScale';

interface IconLabelProps {
  readonly icon: ComponentType<IconProps>;
  readonly iconSize?: number;
  readonly textSize?: number;
  readonly color: string;
  readonly children: string;
}

/** An icon and a word for a button. Where room is scarce the word stands alone; a long one is cut off. */
export function IconLabel({ icon: Icon, iconSize = 24, textSize = 16, color, children }: IconLabelProps) {
  const isCramped = useIsCramped();
  return (
    <View style={styles.label}>
      {isCramped ? null : <Icon color={color} size={iconSize} />}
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
