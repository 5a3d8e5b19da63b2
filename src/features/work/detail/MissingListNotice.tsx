import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

/** Says over a photo why no others follow it, and gets them. */
export function MissingListNotice({ onRetry }: { readonly onRetry: () => void }) {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  return (
    <View style={[styles.place, { top: insets.top + topNavHeight + subnavHeight }]}>
      <View accessibilityLiveRegion="polite" style={styles.notice}>
        <Text color={darkColors.fg} size={13} style={styles.text}>
          {t('otherPhotosMissing')}
        </Text>
        <View style={styles.button}>
          <SimpleButton height={30} onPress={onRetry} style="outline" textSize={13}>
            {t('retry')}
          </SimpleButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 15, left: 15, alignItems: 'center', pointerEvents: 'box-none' },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  text: { flexShrink: 1 },
  button: { width: 76 },
});
