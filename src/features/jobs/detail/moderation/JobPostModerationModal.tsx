import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';

import { JobPostAdminActions } from './JobPostAdminActions';

interface JobPostModerationModalProps {
  readonly jobPost: JobPost;
  readonly onClose: () => void;
}

/** The staff's tools for any job post. */
export function JobPostModerationModal({ jobPost, onClose }: JobPostModerationModalProps) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const dismiss = () => sheetRef.current?.dismiss();
  return (
    <ContentModal
      accessibilityLabel={t('moderationOptions')}
      footer={<SheetFooter label={t('close')} onDone={dismiss} />}
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="80%"
    >
      <View style={styles.body}>
        <JobPostAdminActions jobPost={jobPost} onDone={dismiss} />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({ body: { padding: 15, paddingTop: 30 } });
