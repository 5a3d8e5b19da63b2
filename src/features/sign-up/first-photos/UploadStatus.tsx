import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAddPortfolioWorkContext } from '@/features/add-work/add/AddPortfolioWorkContext';
import { useWorkSetFrame } from '@/features/add-work/set/EditableWorkSetContext';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { NiceErrorText } from '@/ui/loading/NiceError';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Why the member can't go on yet. */
export function UploadStatus() {
  const { colors } = useTheme();
  const { isWaitingForConnection } = useWorkSetFrame();
  const { uploadingItemCount, failedItemCount, postState } = useAddPortfolioWorkContext();

  if (postState.error && !postState.loading) {
    return <NiceErrorText colors={colors} message={t('photosNotPosted')} title={t('somethingWentWrong')} />;
  }
  if (uploadingItemCount > 0) {
    return (
      <View style={styles.line}>
        <Spinner2 />
        <Text color={colors.semiMuted} lineHeight={1.3} size={14} style={styles.text}>
          {t(isWaitingForConnection ? 'photosWaitForConnection' : 'uploadingPhotos')}
        </Text>
      </View>
    );
  }
  if (failedItemCount === 0) return null;
  const problem = t('problemWithPhotos', { count: failedItemCount });
  return (
    <Alert says={problem} style={styles.line}>
      <ErrorFilledIcon color={colors.inputError} size={16} />
      <Text color={colors.semiMuted} size={14} style={styles.text}>
        {problem}
      </Text>
    </Alert>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 30 },
  text: { flexShrink: 1 },
});
