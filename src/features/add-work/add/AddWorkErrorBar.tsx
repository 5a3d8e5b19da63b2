import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useAddPortfolioWorkContext } from './AddPortfolioWorkContext';

export const ERROR_BAR_HEIGHT = 40;

/** Counts the photos that hold up the post. */
export function AddWorkErrorBar({ style }: { readonly style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  const { failedItemCount } = useAddPortfolioWorkContext();
  if (failedItemCount === 0) return null;
  const problem = t('problemWithPhotos', { count: failedItemCount });
  return (
    <Alert says={problem} style={[styles.bar, { backgroundColor: colors.errorBg }, style]}>
      <ErrorFilledIcon color={colors.errorFg} size={16} />
      <Text color={colors.errorFg} size={14} weight={500}>
        {problem}
      </Text>
    </Alert>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: ERROR_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
