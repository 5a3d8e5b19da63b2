import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';

import { JobPostAdminActions } from './JobPostAdminActions';

interface JobPostModerationModalProps {
  readonly jobPost: JobPost;
  readonly onClose: () => void;
}

/** The staff's tools for any job post. */
export function JobPostModerationModal({ jobPost, onClose }: JobPostModerationModalProps) {
  return (
    <ContentModal
      accessibilityLabel={t('moderationOptions')}
      footer={(dismiss) => <SheetFooter label={t('close')} onDone={dismiss} />}
      onClose={onClose}
      topSnapPoint="80%"
    >
      {(dismiss) => (
        <View style={styles.body}>
          <JobPostAdminActions jobPost={jobPost} onDone={dismiss} />
        </View>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({ body: { padding: 15, paddingTop: 30 } });
