import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { ContentBlockModal } from '@/features/safety/block/ContentBlockModal';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { IconButton } from '@/ui/controls/IconButton';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { UnblockIcon } from '@/ui/icons/UnblockIcon';

interface FilteredApplicantMenuProps {
  readonly post: JobPost;
  readonly contract: JobContract;
  readonly onRefresh: () => void;
}

/** What a client does about an application that should not have come. */
export function FilteredApplicantMenu({ post, contract, onRefresh }: FilteredApplicantMenuProps) {
  const [open, setOpen] = useState<'menu' | 'block' | null>(null);
  const [reportModal, openReport] = useReportContentModal({
    content: { type: 'jobContract', context: { jobPost: post, jobContract: contract } },
  });
  const { applicantProfile: applicant } = contract;
  const isBlocked = applicant.blockStatus === 'blockedByViewer';

  return (
    <>
      <IconButton box={40} icon={MoreIcon} label={t('more')} onPress={() => setOpen('menu')} />
      {open === 'menu' ? (
        <ActionSheetModal onClose={() => setOpen(null)}>
          <ActionSheetItem icon={FlagOutlineIcon} onSelect={openReport}>
            {t('reportAProblem')}
          </ActionSheetItem>
          <ActionSheetItem icon={isBlocked ? UnblockIcon : BlockIcon} onSelect={() => setOpen('block')}>
            {t(isBlocked ? 'unblockApplicant' : 'blockApplicant')}
          </ActionSheetItem>
        </ActionSheetModal>
      ) : null}
      {open === 'block' ? (
        <ContentBlockModal
          content={{ type: 'profile', profile: applicant, onRefresh }}
          onClose={() => setOpen(null)}
        />
      ) : null}
      {reportModal}
    </>
  );
}
