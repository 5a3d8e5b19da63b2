import { useState } from 'react';

import { getViewerProfile, isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import {
  canDeleteWork,
  canEditWork,
  canMakeWorkPrivate,
  canMakeWorkPublic,
  canViewPrivateWorkInfo,
  isStaffAdmin,
} from '@/domain/profile/permissions';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Work } from '@/domain/works/work';
import { getWorkDownloadUrl } from '@/domain/works/workApi';
import { isSubmissionCollection } from '@/domain/works/workCollectionStore';
import { getCreditsForDisplay } from '@/domain/works/workCredits';
import { isKeptOutOfPortfolio } from '@/domain/works/workRules';
import { useWorkSecurityInfo } from '@/member/staff/useWorkSecurityInfo';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { DownloadIcon } from '@/ui/icons/DownloadIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { EmbedIcon } from '@/ui/icons/EmbedIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { GetPublishedNavIcon } from '@/ui/icons/GetPublishedNavIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { LoveOutlineIcon } from '@/ui/icons/LoveOutlineIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { PublicIcon } from '@/ui/icons/PublicIcon';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { UnblockIcon } from '@/ui/icons/UnblockIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useFileDownloader } from '@/ui/media/useFileDownloader';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { copyInstagramCredits } from './copyInstagramCredits';
import { getPortfolioCredits } from './getPortfolioCredits';
import { getWorkInfoHeading } from './getWorkInfoHeading';
import { RemoveWorkFromPortfolioModal } from './RemoveWorkFromPortfolioModal';
import { useCoverToggle } from './useCoverToggle';
import { useDeleteWork } from './useDeleteWork';
import { useWorkPrivacy } from './useWorkPrivacy';

interface WorkInfoModalProps {
  readonly work: Work;
  /** Where the work was opened from. */
  readonly collectionId?: string | null;
  readonly onViewLoves: () => void;
  readonly onReport: () => void;
  readonly onEdit: () => void;
  readonly onEditAdminInfo: () => void;
  readonly onEmbed: () => void;
  readonly onUpdateBlock: () => void;
  readonly onClose: () => void;
}

/** Everything that the member may do with a work. */
export function WorkInfoModal(props: WorkInfoModalProps) {
  const { work, collectionId, onClose } = props;
  const session = useSession();
  const { colors } = useTheme();
  const download = useFileDownloader();
  const [isHiding, setIsHiding] = useState(false);
  const profile = getViewerProfile(session);

  const { sortedCredits, opCredit } = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId: profile?.id,
    excludeBlocked: true,
  });
  const collaboratorNames = sortedCredits
    .filter(({ creditedProfile }) => creditedProfile.id !== profile?.id)
    .map(({ creditedProfile }) => getCleanName(creditedProfile.fullName))
    .join(', ');

  const securityInfo = useWorkSecurityInfo(session, work);
  const { canEditCover, isCover, toggleCover } = useCoverToggle(session, work);
  const { onPostWork, onUnpostWork } = useWorkPrivacy({
    work,
    includeLocked: Boolean(collectionId && isSubmissionCollection(collectionId)),
    hasExclusivityWarning: securityInfo?.canSubmitNonExclusive === false,
  });
  const { deleteWork, isDeleting } = useDeleteWork({
    workSlug: work.slug,
    collaboratorNames,
    onHide: () => setIsHiding(true),
  });

  const { blockStatus, isPrivate } = work;
  const mayEdit = canEditWork(session, work);
  const isStaff = isStaffAdmin(session);
  const mayViewPrivateInfo = canViewPrivateWorkInfo(session, work);
  const mayHide = getPortfolioCredits(work, session).length > 0;
  const isKeptOut = isKeptOutOfPortfolio(session, work);

  return (
    <ActionSheetModal {...getWorkInfoHeading({ work, sortedCredits, opCredit })} onClose={onClose}>
      {blockStatus ? null : (
        <ActionSheetItem icon={LoveOutlineIcon} onSelect={props.onViewLoves}>
          {t('viewLoves')}
        </ActionSheetItem>
      )}
      {blockStatus === 'blockedByOther' ? null : (
        <ActionSheetItem icon={FlagOutlineIcon} onSelect={props.onReport}>
          {t('reportPhoto')}
        </ActionSheetItem>
      )}
      {mayEdit ? (
        <ActionSheetItem icon={EditIcon} onSelect={props.onEdit}>
          {t('editPhoto')}
        </ActionSheetItem>
      ) : null}
      {canMakeWorkPublic(session, work) ? (
        <ActionSheetItem icon={PublicIcon} onSelect={() => void onPostWork()}>
          {t('makePublic')}
        </ActionSheetItem>
      ) : null}
      {canMakeWorkPrivate(session, work) ? (
        <ActionSheetItem icon={PrivateIcon} onSelect={() => void onUnpostWork()}>
          {t('makePrivate')}
        </ActionSheetItem>
      ) : null}
      {canEditCover && isCover !== null ? (
        <ActionSheetItem icon={GetPublishedNavIcon} onSelect={() => void toggleCover()}>
          {t(isCover ? 'removeCover' : 'addCover')}
        </ActionSheetItem>
      ) : null}
      {mayViewPrivateInfo ? (
        <>
          <ActionSheetItem
            icon={DownloadIcon}
            onSelect={() =>
              void download(getWorkDownloadUrl(work.slug), {
                basename: work.uuid,
                extension: work.extension,
              })
            }
          >
            {t('download')}{' '}
            <Text color={colors.muted} size={12}>
              {`[${work.width}x${work.height} ${work.extension.toUpperCase()}]`}
            </Text>
          </ActionSheetItem>
          <ActionSheetItem icon={CopyIcon} onSelect={() => void copyInstagramCredits(work)}>
            {t('copyInstagramCredits')}
          </ActionSheetItem>
        </>
      ) : null}
      {isPrivate || blockStatus ? null : (
        <ActionSheetItem icon={EmbedIcon} onSelect={props.onEmbed}>
          {t('embed')}
        </ActionSheetItem>
      )}
      {blockStatus === 'blockedByViewer' ? (
        <ActionSheetItem icon={UnblockIcon} onSelect={props.onUpdateBlock}>
          {t('unblockPhoto')}
        </ActionSheetItem>
      ) : null}
      {!blockStatus && profile && (isStaff || !mayEdit) ? (
        <ActionSheetItem icon={BlockIcon} onSelect={props.onUpdateBlock}>
          {t('blockPhoto')}
        </ActionSheetItem>
      ) : null}
      {mayHide ? (
        <ActionSheetItem
          closeSheet={false}
          destructive={!isKeptOut}
          icon={isKeptOut ? PlusThinIcon : XThinIcon}
          onSelect={() => setIsHiding(true)}
        >
          {t(isKeptOut ? 'unRemoveFromPortfolio' : 'removeFromPortfolio')}
        </ActionSheetItem>
      ) : null}
      {canDeleteWork(session, work) ? (
        <ActionSheetItem
          closeSheet={false}
          destructive
          icon={TrashOutlineIcon}
          loading={isDeleting}
          onSelect={() => void deleteWork()}
        >
          {t('deletePhoto')}
        </ActionSheetItem>
      ) : null}
      {isStaff ? (
        <>
          <ActionSheetItem
            icon={InfoCircleOutlineIcon}
            routeName="admin"
            routeParams={{ subpath: `/works/${work.slug}` }}
            secondary
          >
            {t('adminInfo')}
          </ActionSheetItem>
          <ActionSheetItem icon={EditIcon} onSelect={props.onEditAdminInfo} secondary>
            {t('editAdminInfo')}
          </ActionSheetItem>
        </>
      ) : null}
      {isHiding && isLoggedIn(session) ? (
        <RemoveWorkFromPortfolioModal
          onClose={() => setIsHiding(false)}
          viewerSession={session}
          work={work}
        />
      ) : null}
    </ActionSheetModal>
  );
}
