import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { IconButton } from '@/ui/controls/IconButton';
import { BookmarkFilledIcon } from '@/ui/icons/BookmarkFilledIcon';
import { BookmarkOutlineIcon } from '@/ui/icons/BookmarkOutlineIcon';

import { JobPostStartContractButton } from './JobPostStartContractButton';
import { ShareJobPostButton } from './ShareJobPostButton';
import { useSavedJobPost } from './useSavedJobPost';

interface JobPostApplicantActionsProps {
  readonly jobPost: JobPost;
  readonly onRefresh: () => void;
}

/** What a member does who might want the job. */
export function JobPostApplicantActions({ jobPost, onRefresh }: JobPostApplicantActionsProps) {
  const [isSaved, toggleSaved] = useSavedJobPost(jobPost, onRefresh);
  return (
    <View style={styles.row}>
      <View style={styles.main}>
        <JobPostStartContractButton jobPost={jobPost} onRefresh={onRefresh} />
      </View>
      <IconButton
        aria-pressed={isSaved}
        box={40}
        icon={isSaved ? BookmarkFilledIcon : BookmarkOutlineIcon}
        label={t(isSaved ? 'saved' : 'save')}
        onPress={toggleSaved}
        size={22}
      />
      <ShareJobPostButton jobPost={jobPost} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  main: { flex: 1 },
});
