import { useState } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobClient, isJobPostClosed, isJobPostScheduled } from '@/domain/jobs/jobPostRules';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { IconButton } from '@/ui/controls/IconButton';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { AdminIcon } from '@/ui/icons/AdminIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Nav } from '@/ui/navigation/Nav';
import { useTheme } from '@/ui/theme/themes';

import { JobPostModerationModal } from '../moderation/JobPostModerationModal';
import { useJobPostClosing } from './useJobPostClosing';

interface JobPostNavProps {
  readonly jobPost: JobPost;
  readonly onRefresh: () => void;
}

/** The way back from a job post, and what one seldom does with it. */
export function JobPostNav({ jobPost, onRefresh }: JobPostNavProps) {
  const session = useSession();
  const { colors } = useTheme();
  const [openSheet, setOpenSheet] = useState<'actions' | 'moderation' | null>(null);
  const [reportModal, openReport] = useReportContentModal({
    content: { type: 'jobPost', context: jobPost },
  });
  const { closeApplications, closePost, deleteDraft } = useJobPostClosing(jobPost, onRefresh);

  const { status } = jobPost;
  const isClient = isJobClient(jobPost, session);
  const isOver = isJobPostClosed(jobPost);
  const isScheduled = useAsTimePasses(() => isJobPostScheduled(jobPost));
  const hasActions = !isClient || !isOver || isStaffAdmin(session);
  const closeSheet = () => setOpenSheet(null);

  return (
    <>
      <Nav
        backFallbackRoute={getJobBoardRoute({ refreshKey: null })}
        bg={colors.bg}
        rightContent={
          hasActions ? (
            <IconButton
              box={50}
              icon={MoreIcon}
              label={t('more')}
              onPress={() => setOpenSheet('actions')}
              style={{ width: 60 }}
            />
          ) : null
        }
      />
      {openSheet === 'actions' ? (
        <ActionSheetModal onClose={closeSheet}>
          {isClient && status === 'open' && !isScheduled ? (
            <ActionSheetItem icon={XThinIcon} onSelect={() => void closeApplications()}>
              {t('closeApplications')}
            </ActionSheetItem>
          ) : null}
          {isClient && status !== 'draft' && !isOver ? (
            <ActionSheetItem destructive icon={XThinIcon} onSelect={() => void closePost()}>
              {t('closePost')}
            </ActionSheetItem>
          ) : null}
          {isClient && status === 'draft' ? (
            <ActionSheetItem destructive icon={XThinIcon} onSelect={() => void deleteDraft()}>
              {t('deleteDraft')}
            </ActionSheetItem>
          ) : null}
          {isClient ? null : (
            <ActionSheetItem icon={FlagOutlineIcon} onSelect={openReport}>
              {t('reportPost')}
            </ActionSheetItem>
          )}
          {isStaffAdmin(session) ? (
            <ActionSheetItem icon={AdminIcon} iconSize={30} onSelect={() => setOpenSheet('moderation')}>
              {t('moderationOptions')}
            </ActionSheetItem>
          ) : null}
        </ActionSheetModal>
      ) : null}
      {openSheet === 'moderation' ? (
        <JobPostModerationModal
          jobPost={jobPost}
          onClose={() => {
            closeSheet();
            onRefresh();
          }}
        />
      ) : null}
      {reportModal}
    </>
  );
}
