import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { AutoScroll } from '@/ui/scrolling/AutoScroll';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useEditableWorkSetContext } from '../set/EditableWorkSetContext';
import { useAddPortfolioWorkContext } from './AddPortfolioWorkContext';

/** Posts the photos, or says what is in the way. */
export function PostFooter() {
  const { colors } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const { workItems, isWaitingForConnection } = useEditableWorkSetContext();
  const { postState, readyToPost, failedItemCount, post } = useAddPortfolioWorkContext();

  return (
    <View style={styles.footer}>
      {postState.error && !postState.loading ? (
        // The button in the header may be far from here.
        <AutoScroll top={insets.top + topNavHeight + subnavHeight + 40}>
          <NiceError colors={colors} error={postState.error} />
        </AutoScroll>
      ) : null}
      <SimpleButton
        disabled={!readyToPost}
        height={56}
        loading={postState.loading}
        onPress={() => void post()}
        style="primary"
        textWeight={600}
      >
        {t(workItems.length > 1 ? 'postPhotos' : 'postPhoto')}
      </SimpleButton>
      {isWaitingForConnection ? (
        <Alert says={t('photosWaitForConnection')}>
          <Text center color={colors.mutedText} lineHeight={1.3} size={14}>
            {t('photosWaitForConnection')}
          </Text>
        </Alert>
      ) : null}
      {failedItemCount > 0 ? (
        <View style={styles.issues}>
          <ErrorFilledIcon color={colors.inputError} size={16} />
          <Text color={colors.mutedText} size={14}>
            {t('unresolvedIssueCount', { count: failedItemCount })}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
    gap: 15,
    paddingTop: 30,
    paddingBottom: 40,
    paddingHorizontal: 15,
  },
  issues: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
