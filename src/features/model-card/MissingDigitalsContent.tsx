import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ImageAsset } from '@/ui/media/ImageAsset';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const SHOTS = [
  'digitalsHeadshot',
  'digitalsFullBodyFront',
  'digitalsHalfTurn',
  'digitalsThreeQuarterTurn',
] as const;

/** What a model's digitals will look like. Whoever draws it decides what a press does. */
export function MissingDigitalsContent() {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <View style={styles.shots}>
        {SHOTS.map((name) => (
          <View key={name} style={styles.shot}>
            <ImageAsset accessibilityLabel="" height={100} name={name} resizeMode="cover" width={66} />
          </View>
        ))}
      </View>
      <View style={[styles.button, { backgroundColor: colors.invertedBg }]}>
        <Text center color={colors.invertedFg} weight={600}>
          {t('addYourDigitals')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 450, alignSelf: 'center', alignItems: 'center', gap: 15 },
  shots: { minHeight: 100, flexDirection: 'row', justifyContent: 'center', gap: 5, opacity: 0.6 },
  shot: { borderRadius: 9, overflow: 'hidden' },
  button: {
    width: 300,
    maxWidth: '100%',
    minHeight: 32,
    justifyContent: 'center',
    paddingVertical: 5,
    borderRadius: 16,
  },
});
