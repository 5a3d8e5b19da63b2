import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { processWorkMetadata } from '@/domain/works/workMetadataApi';
import { getFeedWorkCollectionId } from '@/navigation/paths/feedTypes';
import { getAdminRoute, getWorkDetailRoute } from '@/navigation/routeHelpers';
import { IconButton } from '@/ui/controls/IconButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { InsightsIcon } from '@/ui/icons/InsightsIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface WorkMetadataActionsProps {
  readonly metadata: WorkMetadata;
  readonly onProcessingComplete: () => void;
}

/** Leads to the analysed work, and runs its analysis again. */
export function WorkMetadataActions({ metadata, onProcessingComplete }: WorkMetadataActionsProps) {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { work } = metadata;
  if (!work) return null;

  const processAgain = async () => {
    const isSure = await showConfirmDialog({
      title: t('processWorkMetadata'),
      message: t('reprocessFailedMetadataConfirm'),
      confirmLabel: t('processWorkMetadata'),
    });
    if (!isSure) return;
    const isProcessed = await processWorkMetadata(apiClient, { slug: work.slug }).then(
      ({ processingStatus }) => processingStatus !== 'processing_failed',
      () => false,
    );
    showActionFeedback({
      type: 'info',
      message: t(isProcessed ? 'metadataProcessingSuccess' : 'metadataProcessingFailed'),
    });
    onProcessingComplete();
  };

  return (
    <View style={styles.actions}>
      <Link
        {...getWorkDetailRoute(work.slug, 'standalone-work-detail', {
          collectionId: getFeedWorkCollectionId(),
        })}
        hitSlop={8}
      >
        <Text color={colors.accent} size={16}>
          {work.id}
        </Text>
      </Link>
      <Link {...getAdminRoute(`/works/by-id/${work.id}`)} accessibilityLabel={t('adminInfo')} hitSlop={8}>
        <InfoCircleOutlineIcon color={colors.accent} size={20} />
      </Link>
      <IconButton
        color={colors.accent}
        hitSlop={8}
        icon={InsightsIcon}
        label={t('processWorkMetadata')}
        onPress={() => void processAgain()}
        size={20}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
});
