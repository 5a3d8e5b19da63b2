import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { fetchConnectionRequestsByReputationWithWork } from '@/domain/profile/profileNetworkApi';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { useRouter } from '@/navigation/router';
import { FadeIn } from '@/platform/FadeIn';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useConnectionRequestCount } from '../useConnectionRequestCount';
import { SHOWN_REQUESTS } from './answeredRequests';
import { ConnectionRequestList } from './ConnectionRequestList';
import { ProfileConnectionRequestListModal } from './ProfileConnectionRequestListModal';
import { useAcceptAll } from './useAcceptAll';
import { useHidesSensitive } from './useHidesSensitive';
import { useRequestReader } from './useRequestReader';

interface ConnectionRequestBoxProps {
  readonly refreshKey: string | null;
  /** Whose invitations they are. */
  readonly profileSession: LoggedInSession;
  readonly followedContentCategorySlugs?: readonly string[];
  readonly onRefresh: () => void;
  /** Told how many invitations there are. */
  readonly onLoaded: (count: number) => void;
}

const ROW_HEIGHT = 57;
/** Where the screen remembers that the whole list was open. */
const MODAL_KEY = 'connectionRequestModal';

/** Who would like to connect: a few to answer here, and the way to all of them. */
export function ConnectionRequestBox(props: ConnectionRequestBoxProps) {
  const { refreshKey, profileSession, followedContentCategorySlugs, onRefresh, onLoaded } = props;
  const { profile } = profileSession;
  const { colors } = useTheme();
  const router = useRouter();
  const isNarrow = isMobileWidth(useWindowDimensions().width);
  const [isModalOpen, setIsModalOpen] = useState(() => router.getHistoryStateValue(MODAL_KEY) === 'true');
  const count = useConnectionRequestCount({ profileSlug: profile.slug });
  const list = useRequestList(profile.slug, refreshKey, followedContentCategorySlugs);
  const acceptAll = useAcceptAll({ profileSlug: profile.slug, count: count ?? 0, onDone: onRefresh });
  const [limitedMemberInfoModal, check] = useLimitedMemberInfoModal();

  const loadedCount = list.req.data?.length;
  const knownCount = getKnownCount({ count, loadedCount, hasFailed: list.req.error !== null });
  const report = useEffectEvent(onLoaded);
  useEffect(() => {
    if (knownCount !== null) report(knownCount);
  }, [knownCount]);

  const openModal = (isOpen: boolean) => {
    router.setHistoryStateValue(MODAL_KEY, String(isOpen));
    setIsModalOpen(isOpen);
    if (!isOpen) onRefresh();
  };
  const [remaining, addResponded] = useRemaining(count ?? 0);

  return (
    <View style={[styles.box, { borderColor: colors.divider }]}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text accessibilityRole="header" size={16} weight={600}>
            {t('invitationsToConnect')}
          </Text>
          {remaining > 0 ? (
            <Pressable
              accessibilityRole="button"
              hitSlop={{ top: 20, bottom: 10, left: 14, right: 14 }}
              onPress={() => openModal(true)}
              style={styles.viewAll}
            >
              <Text color={colors.mutedText} size={13}>{`View all ${formatCount(remaining)}`}</Text>
              <ChevronRightIcon color={colors.mutedText} size={12} />
            </Pressable>
          ) : (
            <Text size={13}> </Text>
          )}
        </View>
        {remaining > 0 ? (
          <View style={{ minWidth: isNarrow ? 105 : 145 }}>
            <SimpleButton
              disabled={acceptAll.isRunning}
              height={32}
              loading={acceptAll.isRunning}
              onPress={() => void check({ source: 'follow', onSuccess: () => void acceptAll.ask() })}
              style="outline"
              textSize={14}
            >
              {t('acceptAll')}
            </SimpleButton>
          </View>
        ) : null}
      </View>
      <View style={{ minHeight: ROW_HEIGHT * Math.min(SHOWN_REQUESTS, loadedCount || count || 0) }}>
        <LoadingContent onRetry={list.refresh} req={list.req}>
          {(profilesWithWorks) => (
            <FadeIn>
              <ConnectionRequestList
                onNearEnd={list.fetchMore}
                onResponded={addResponded}
                profilesWithWorks={profilesWithWorks}
              />
            </FadeIn>
          )}
        </LoadingContent>
      </View>
      {isModalOpen ? (
        <ProfileConnectionRequestListModal
          followedContentCategorySlugs={followedContentCategorySlugs}
          onClose={() => openModal(false)}
          profile={profile}
          refreshKey={refreshKey}
        />
      ) : null}
      {limitedMemberInfoModal}
    </View>
  );
}

/** How many still wait. A count that comes anew knows of what was answered before it. */
function useRemaining(count: number) {
  const [latest, setLatest] = useState({ count, responded: 0 });
  if (latest.count !== count) setLatest({ count, responded: 0 });
  const addResponded = (change: number) =>
    setLatest((old) => ({ ...old, responded: old.responded + change }));
  return [Math.max(0, count - latest.responded), addResponded] as const;
}

interface Counts {
  readonly count: number | null;
  readonly loadedCount: number | undefined;
  readonly hasFailed: boolean;
}

/** An owner takes an empty box away, and places the rest of the page below the list: a failed one stays in sight. */
function getKnownCount({ count, loadedCount, hasFailed }: Counts): number | null {
  if (loadedCount !== undefined) return loadedCount || count || 0;
  return hasFailed ? count || 1 : null;
}

/** Whoever was answered is no request any more: the rest always begins at the start. */
function useRequestList(
  profileSlug: string,
  refreshKey: string | null,
  followedGenres: readonly string[] | undefined,
) {
  const apiClient = useApiClient();
  const readRequests = useRequestReader();
  const hidesSensitive = useHidesSensitive(followedGenres);
  return useProfileWithWorksListFetcher({
    name: 'discover/connection-requests',
    owner: profileSlug,
    query: { hidesSensitive },
    refreshKey,
    async fetchPage({ limit }) {
      const page = {
        profileSlug,
        offset: 0,
        limit,
        deboostSensitive: hidesSensitive,
        excludeSensitiveContent: hidesSensitive,
      };
      const requests = await readRequests(() => fetchConnectionRequestsByReputationWithWork(apiClient, page));
      return { data: requests.map(({ profile, works = [] }) => ({ profile, works })) };
    },
  });
}

const styles = StyleSheet.create({
  box: { gap: 10, padding: 15, borderWidth: 1, borderRadius: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  titles: { flex: 1, gap: 2 },
  viewAll: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
