import { useState } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { isSupportAdmin } from '@/domain/profile/permissions';
import { ContentBlockModal } from '@/features/safety/block/ContentBlockModal';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { IconButton } from '@/ui/controls/IconButton';
import { ActionSheetItem, ActionSheetModal, ActionSheetSeparator } from '@/ui/dialogs/ActionSheetModal';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { UnblockIcon } from '@/ui/icons/UnblockIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Nav } from '@/ui/navigation/Nav';

import { useDiscardProposal } from '../draft/useDiscardProposal';
import { ContractModerationItems } from './ContractModerationItems';

interface JobContractNavProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly isClient: boolean;
  readonly onWithdraw: () => void;
  readonly onRefresh: () => void;
}

/** The way back from a contract, and what one seldom does with it. */
export function JobContractNav({ jobPost, contract, isClient, onWithdraw, onRefresh }: JobContractNavProps) {
  const session = useSession();
  const [openSheet, setOpenSheet] = useState<'actions' | 'block' | null>(null);
  const closeSheet = () => setOpenSheet(null);
  const [reportModal, openReport] = useReportContentModal({
    content: { type: 'jobContract', context: { jobPost, jobContract: contract } },
  });
  const [, discard] = useDiscardProposal(jobPost, contract, onRefresh);
  const isDraft = contract.status === 'draft';
  const otherSide = isClient ? contract.applicantProfile : jobPost.posterProfile;
  const isBlocked = otherSide.blockStatus === 'blockedByViewer';
  const isOwnStepLast = contract.status === (isClient ? 'offered_by_client' : 'proposed_by_applicant');
  const isScouting = isScoutingJobType(jobPost.jobType);

  return (
    <>
      <Nav
        touchThrough
        backFallbackRoute={getJobPostRoute(jobPost)}
        rightContent={
          <IconButton
            box={50}
            icon={MoreIcon}
            label={t('more')}
            onPress={() => setOpenSheet('actions')}
            style={{ width: 60 }}
          />
        }
      />
      {openSheet === 'actions' ? (
        <ActionSheetModal onClose={closeSheet}>
          {isDraft ? (
            <ActionSheetItem destructive icon={TrashOutlineIcon} onSelect={() => void discard()}>
              {t('discardProposal')}
            </ActionSheetItem>
          ) : null}
          {isOwnStepLast ? (
            <ActionSheetItem icon={XThinIcon} onSelect={onWithdraw}>
              {t(isClient ? 'withdrawOffer' : isScouting ? 'withdrawApplication' : 'withdrawProposal')}
            </ActionSheetItem>
          ) : null}
          {isDraft ? null : (
            <ActionSheetItem icon={FlagOutlineIcon} onSelect={openReport}>
              {t('reportAProblem')}
            </ActionSheetItem>
          )}
          {isDraft ? null : (
            <ActionSheetItem
              icon={isBlocked ? UnblockIcon : BlockIcon}
              onSelect={() => setOpenSheet('block')}
            >
              {t(getBlockLabel(isBlocked, isClient))}
            </ActionSheetItem>
          )}
          {isSupportAdmin(session) ? <ActionSheetSeparator /> : null}
          {isSupportAdmin(session) ? (
            <ContractModerationItems contract={contract} onDone={onRefresh} />
          ) : null}
        </ActionSheetModal>
      ) : null}
      {openSheet === 'block' ? (
        <ContentBlockModal
          content={{ type: 'profile', profile: otherSide, onRefresh }}
          onClose={closeSheet}
        />
      ) : null}
      {reportModal}
    </>
  );
}

function getBlockLabel(isBlocked: boolean, isClient: boolean) {
  if (isClient) return isBlocked ? 'unblockApplicant' : 'blockApplicant';
  return isBlocked ? 'unblockClient' : 'blockClient';
}
