import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { setSensitiveContent } from '@/domain/works/workApi';
import type { ContactParams } from '@/navigation/routeHelpers';
import { ConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { setAttachmentSensitiveContent } from './attachmentSensitiveContent';
import { SensitiveContentHelpLink } from './SensitiveContentHelpLink';
import { getWorkSupportRequest, useSensitiveContentFailureAlert } from './useSensitiveContentFailureAlert';

interface UpdateConfirmDialogProps {
  /** Clears the mark in place of the request. */
  readonly disableSensitiveContent?: () => unknown;
  readonly onComplete?: () => void;
  readonly onCancel: () => void;
}

interface WorkDialogProps extends UpdateConfirmDialogProps {
  readonly workSlug: string;
}

interface AttachmentDialogProps extends UpdateConfirmDialogProps {
  readonly attachmentId: number;
}

/** Asks before a work counts as not sensitive any more. */
export function WorkSensitiveContentUpdateConfirmDialog({ workSlug, ...dialogProps }: WorkDialogProps) {
  const apiClient = useApiClient();
  return (
    <ClearMarkDialog
      {...dialogProps}
      clearMark={() => setSensitiveContent(apiClient, { slug: workSlug, hasSensitiveContent: false })}
      supportRequest={getWorkSupportRequest(workSlug)}
    />
  );
}

/** Asks before an attachment counts as not sensitive any more. */
export function AttachmentSensitiveContentUpdateConfirmDialogClient(props: AttachmentDialogProps) {
  const { attachmentId, ...dialogProps } = props;
  const apiClient = useApiClient();
  return (
    <ClearMarkDialog
      {...dialogProps}
      clearMark={() => setAttachmentSensitiveContent(apiClient, { attachmentId, hasSensitiveContent: false })}
      supportRequest={{
        subject: `Problem marking attachment as not sensitive (attachment ${attachmentId})`,
      }}
    />
  );
}

interface ClearMarkDialogProps extends UpdateConfirmDialogProps {
  readonly clearMark: () => Promise<void>;
  readonly supportRequest: ContactParams;
}

function ClearMarkDialog(props: ClearMarkDialogProps) {
  const { clearMark, disableSensitiveContent = clearMark, supportRequest, onComplete, onCancel } = props;
  const { colors } = useTheme();
  const tellFailure = useSensitiveContentFailureAlert();

  const confirm = async () => {
    try {
      await disableSensitiveContent();
    } catch (error) {
      void tellFailure(error, supportRequest);
      onCancel();
      return;
    }
    if (!onComplete) return;
    showActionFeedback({ type: 'info', message: t('sensitiveContentUpdated') });
    onComplete();
  };

  return (
    <ConfirmDialog
      confirmLabel={t('notSensitiveContent')}
      message={
        <View style={styles.message}>
          <Text color={colors.semiMuted} lineHeight={1.3} size={14}>
            {`${t('sensitiveContentIncludes')} ${t('sensitiveContentDetectionDisclaimer')}`}
          </Text>
          <SensitiveContentHelpLink />
        </View>
      }
      onCancel={onCancel}
      onConfirm={confirm}
      title={t('markAsNotSensitiveQ')}
    />
  );
}

const styles = StyleSheet.create({ message: { gap: 10, alignItems: 'flex-start' } });
