import { StyleSheet, View } from 'react-native';

import { AsteriskIcon } from '@/ui/icons/AsteriskIcon';
import { GradientText } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { useTextScale } from '@/ui/theme/useTextScale';

const START_COLOR = '#b585fd';
const END_COLOR = '#4ae5f5';

const gradient = {
  startColor: START_COLOR,
  endColor: END_COLOR,
  startPoint: { x: 0, y: 0.5 },
  endPoint: { x: 1, y: 0.5 },
};

export function RequiredMarker({ textSize }: { readonly textSize: number }) {
  const textScale = useTextScale();
  return (
    <View accessibilityLabel="Required" accessible style={styles.row}>
      <AsteriskIcon color={START_COLOR} size={textSize - 2} />
      <GradientText
        gradientProps={gradient}
        gradientStyle={{ width: 57 * textScale, height: 13 * textScale }}
      >
        <Text center lineHeight={1} size={textSize} weight={500}>
          Required
        </Text>
      </GradientText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
