import { memo } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionAttachmentItem as AttachmentItem } from '@/domain/submissions/attachmentItems';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useTheme } from '@/ui/theme/themes';

import type { SubmissionAttachmentType } from './getSubmissionAttachmentDownloadUrl';
import { SubmissionAttachmentItem } from './SubmissionAttachmentItem';

interface SubmissionAttachmentListProps {
  readonly submissionId: number;
  readonly items: readonly AttachmentItem[];
  readonly type: SubmissionAttachmentType;
  /** Without it nothing can be removed. */
  readonly onRemove?: (item: AttachmentItem) => unknown;
}

/** The documents of a submission, to read and to keep. */
export const SubmissionAttachmentList = memo(function SubmissionAttachmentList(
  props: SubmissionAttachmentListProps,
) {
  const { submissionId, items, type, onRemove } = props;
  const { colors, theme } = useTheme();

  const remove = async (item: AttachmentItem) => {
    const isConfirmed =
      item.isTemp ||
      (await showConfirmDialog({
        title: t('deleteAttachment'),
        confirmLabel: t('delete'),
        confirmColor: colors.errorBg,
        theme,
      }));
    if (isConfirmed) onRemove?.(item);
  };

  return (
    <View>
      {items.map((item) => (
        <SubmissionAttachmentItem
          item={item}
          key={item.key}
          onRemove={onRemove ? () => void remove(item) : undefined}
          submissionId={submissionId}
          type={type}
        />
      ))}
    </View>
  );
});
