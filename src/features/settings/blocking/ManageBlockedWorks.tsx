import { StyleSheet } from 'react-native';

import { getViewerProfile, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { updateWorkStoreState } from '@/domain/works/workStore';
import { setWorkBlocked } from '@/features/safety/block/blockApi';
import { getFeedWorkCollectionId } from '@/navigation/paths/feedTypes';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { type BlockedWork, fetchBlockedWorks } from './blockedApi';
import { BlockedList } from './BlockedList';
import { UnblockButton } from './UnblockButton';

export function ManageBlockedWorks({ session }: { readonly session: LoggedInSession }) {
  return (
    <BlockedList
      fetchPage={fetchBlockedWorks}
      hint={t('blockedPhotosHint')}
      slug={session.profile.slug}
      title={t('manageBlockedPhotos')}
    >
      {(block: BlockedWork, onUnblocked) => (
        <BlockedWorkResult blockedWork={block} blockerProfile={session.profile} onUnblocked={onUnblocked} />
      )}
    </BlockedList>
  );
}

interface BlockedWorkResultProps {
  /** Whose settings these are. */
  readonly blockerProfile: Profile;
  readonly blockedWork: BlockedWork;
  readonly onUnblocked: () => void;
}

function BlockedWorkResult({ blockerProfile, blockedWork, onUnblocked }: BlockedWorkResultProps) {
  const { colors } = useTheme();
  const store = useStore();
  const viewerSlug = getViewerProfile(useSession())?.slug;
  const { id, slug } = blockedWork.blockedWork;
  const name = `Photo ${id}`;
  const collectionId = getFeedWorkCollectionId();
  return (
    <>
      <Link {...getWorkDetailRoute(slug, 'standalone-work-detail', { collectionId })} style={styles.work}>
        <Text color={colors.accent} size={16}>
          {name}
        </Text>
      </Link>
      <UnblockButton
        doneText={t('photoUnblocked')}
        name={name}
        onUnblocked={onUnblocked}
        subject={`Problem unblocking work ${slug}`}
        unblock={async (apiClient) => {
          await setWorkBlocked(apiClient, {
            viewerSlug: blockerProfile.slug,
            workSlug: slug,
            isBlocked: false,
          });
          // Who unblocks it for a business may still block it themselves.
          if (blockerProfile.slug === viewerSlug)
            store.setState((state) => updateWorkStoreState(state, slug, { blockStatus: null }));
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ work: { flex: 1, minHeight: 44, justifyContent: 'center' } });
