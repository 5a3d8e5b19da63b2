import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface FinderHeadingProps {
  readonly title: string;
  readonly text: string;
  readonly size?: number;
}

export function FinderHeading({ title, text, size = 24 }: FinderHeadingProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" center lineHeight={1.3} size={size} weight={600}>
        {title}
      </Text>
      <Text center color={colors.semiMuted} lineHeight={1.4} size={14}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ heading: { gap: 10 } });
