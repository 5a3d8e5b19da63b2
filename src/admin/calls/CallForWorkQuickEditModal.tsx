import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface CallForWorkQuickEditModalProps {
  readonly category: SubmissionCategory;
  readonly onSaveCategory: () => void;
  readonly onClose: () => void;
}

/** Lets staff mend a call without its whole form. */
export function CallForWorkQuickEditModal({ onClose }: CallForWorkQuickEditModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise="Tags, caption and place of a call, without its whole form."
      title={t('quickEdit')}
    />
  );
}
