import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Work } from '@/domain/works/work';
import { getWorkDownloadUrl } from '@/domain/works/workApi';
import { getCreditsForDisplay } from '@/domain/works/workCredits';
import { copyInstagramCredits } from '@/features/work/detail/info/copyInstagramCredits';
import { useCoverToggle } from '@/features/work/detail/info/useCoverToggle';
import { useDeleteWork } from '@/features/work/detail/info/useDeleteWork';
import { useWorkPrivacy } from '@/features/work/detail/info/useWorkPrivacy';
import { useWorkSecurityInfo } from '@/member/staff/useWorkSecurityInfo';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { DownloadIcon } from '@/ui/icons/DownloadIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { GenreIcon } from '@/ui/icons/GenreIcon';
import { GetPublishedNavIcon } from '@/ui/icons/GetPublishedNavIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { InsightsIcon } from '@/ui/icons/InsightsIcon';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { PublicIcon } from '@/ui/icons/PublicIcon';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { useFileDownloader } from '@/ui/media/useFileDownloader';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebarButton } from '../../profiles/actions/AdminSidebarButton';
import { AdminClassifyWorkModal } from '../classify/AdminClassifyWorkModal';
import type { MetadataContext } from '../metadata/useAdminWorkMetadata';
import { WorkMetadataModal } from '../metadata/WorkMetadataModal';
import { useToggleWorkSensitiveContent } from './useToggleWorkSensitiveContent';
import { WorkAdminInfoForm } from './WorkAdminInfoForm';

interface AdminSidebarWorkButtonsProps {
  readonly work: Work;
  readonly metadataCtx: MetadataContext;
  /** Loads the work again. */
  readonly onRefresh: () => void;
}

/** All that staff can do with a work. */
export function AdminSidebarWorkButtons({ work, metadataCtx, onRefresh }: AdminSidebarWorkButtonsProps) {
  const { slug, isPrivate, hasSensitiveContent } = work;
  const session = useSession();
  const { colors } = useTheme();
  const download = useFileDownloader();
  const toggleSensitive = useToggleWorkSensitiveContent();
  const { isCover, toggleCover } = useCoverToggle(session, work);
  const [opened, setOpened] = useState<'adminInfo' | 'metadata' | 'classify' | null>(null);
  const close = () => setOpened(null);

  const { onPostWork, onUnpostWork } = useWorkPrivacy({
    work,
    includeLocked: true,
    hasExclusivityWarning: useWorkSecurityInfo(session, work)?.canSubmitNonExclusive === false,
    onChanged: onRefresh,
  });
  const { deleteWork } = useDeleteWork({ workSlug: slug, collaboratorNames: useCollaboratorNames(work) });

  const downloadFile = () =>
    download(getWorkDownloadUrl(slug), {
      basename: work.uuid,
      extension: work.extension,
    });

  return (
    <View style={styles.grid}>
      <AdminSidebarButton
        icon={InfoCircleOutlineIcon}
        label={t('workAdminDetail')}
        route={getAdminRoute(`/works/${slug}`)}
      />
      <AdminSidebarButton
        icon={isPrivate ? PublicIcon : PrivateIcon}
        label={t(isPrivate ? 'makePublic' : 'makePrivate')}
        onPress={isPrivate ? onPostWork : onUnpostWork}
      />
      <AdminSidebarButton icon={EditIcon} label={t('editAdminInfo')} onPress={() => setOpened('adminInfo')} />
      <AdminSidebarButton
        disabled={isCover === null}
        icon={GetPublishedNavIcon}
        label={t(isCover ? 'removeCover' : 'addCover')}
        onPress={toggleCover}
      />
      <AdminSidebarButton icon={DownloadIcon} label={t('download')} onPress={downloadFile} />
      <AdminSidebarButton
        icon={CopyIcon}
        label={t('copyInstagramCreditsShort')}
        onPress={() => copyInstagramCredits(work)}
      />
      <AdminSidebarButton
        icon={SensitiveContentIcon}
        label={t(hasSensitiveContent ? 'markNotSensitive' : 'markSensitive')}
        onPress={() => toggleSensitive(work)}
      />
      <AdminSidebarButton
        icon={InsightsIcon}
        label={t('viewMetadata')}
        onPress={() => setOpened('metadata')}
      />
      <AdminSidebarButton icon={GenreIcon} label={t('classify')} onPress={() => setOpened('classify')} />
      <AdminSidebarButton
        color={colors.destructiveFg}
        icon={TrashOutlineIcon}
        label={t('deletePhoto')}
        onPress={deleteWork}
      />
      {opened === 'adminInfo' ? <WorkAdminInfoForm onClose={close} onSubmit={onRefresh} work={work} /> : null}
      {opened === 'metadata' ? (
        <WorkMetadataModal metadataCtx={metadataCtx} onClose={close} onRefresh={onRefresh} />
      ) : null}
      {opened === 'classify' ? <AdminClassifyWorkModal onClose={close} work={work} /> : null}
    </View>
  );
}

/** Those who lose the work when it is deleted. */
function useCollaboratorNames({ credits, uploaderProfileId }: Work): string {
  const viewerProfileId = getViewerProfile(useSession())?.id;
  return getCreditsForDisplay({ workCredits: credits, uploaderProfileId, viewerProfileId })
    .sortedCredits.filter(({ creditedProfile }) => creditedProfile.id !== viewerProfileId)
    .map(({ creditedProfile }) => getCleanName(creditedProfile.fullName))
    .join(', ');
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
