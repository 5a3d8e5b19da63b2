import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { TipsIcon } from './TipsIcon';

/** The "Tips" pill. */
export function JobPostClientTipsBadge() {
  const { colors } = useTheme();
  return (
    <View style={[styles.pill, { backgroundColor: colors.tips }]}>
      <TipsIcon color="#000000" size={12} />
      <Text color="#000000" size={14} weight={500}>
        {t('jobTips')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 20,
  },
});
