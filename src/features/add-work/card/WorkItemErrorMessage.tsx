import { StyleSheet } from 'react-native';

import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Says what is wrong with a photo. */
export function WorkItemErrorMessage({ children }: { readonly children: string }) {
  const { colors } = useTheme();
  return (
    <Alert says={children} style={styles.row}>
      <ErrorFilledIcon color={colors.inputError} size={20} />
      <Text color={colors.inputError} lineHeight={1.3} size={16} style={styles.text} weight={500}>
        {children}
      </Text>
    </Alert>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flex: 1 },
});
