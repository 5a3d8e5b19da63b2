import { StyleSheet, View } from 'react-native';

import type { ApiQuery } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { getOwn } from '@/core/store/keyedRecord';
import { getFollowedState } from '@/domain/profile/followedState';
import { PELGRA_PROFILE_SLUG } from '@/domain/profile/profileRules';
import { useProfileListFetcher } from '@/domain/profile/useProfileListFetcher';
import { useProfileInviteModal } from '@/features/network/useProfileInviteModal';
import { useProfilesFollowedWithChecks } from '@/features/network/useProfilesFollowedWithChecks';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { NoResults } from '@/ui/lists/NoResults';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { useScrollViewObserverForceVisibilityCheck } from '@/ui/scrolling/scrollObserver';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';

import { fetchPublishers } from './fetchPublishers';
import { OrgCardWithCalls } from './OrgCardWithCalls';

type OrgType = NonNullable<GetPublishedFilters['orgType']>;

interface OrgList {
  readonly path: string;
  readonly params?: ApiQuery;
  readonly groupId: string;
}

const ORG_LISTS: { readonly [Type in OrgType]: OrgList } = {
  notable: {
    path: '/v2/submission-categories/notable-publishers',
    params: { limit: 200, workMinLoveCount: 1, workLimit: 5 },
    groupId: 'get-published-notable-pubs',
  },
  influential: {
    path: '/v2/submission-categories/influential-publishers',
    params: {
      minPercentile: 0.8,
      daysAgo: 90,
      rejectPenalty: 2,
      limit: 200,
      workLimit: 5,
      workMinLoveCount: 20,
      excludeWithAdminTags: 'exclude-influential',
    },
    groupId: 'get-published-influential-pubs',
  },
  new: {
    path: '/v2/submission-categories/new-publishers',
    params: { daysAgo: 60, limit: 20, workLimit: 0, exclusivityRequired: true },
    groupId: 'get-published-new-to-pelgra',
  },
  offPlatform: {
    path: '/v2/submission-categories/unclaimed-publishers',
    groupId: 'get-published-off-platform-pubs',
  },
};

interface GetPublishedOrgListContentProps {
  readonly orgType: OrgType;
  readonly refreshKey: string | null;
  readonly paddingLeft: number;
}

/** All publishers of one kind, each with its calls. */
export function GetPublishedOrgListContent(props: GetPublishedOrgListContentProps) {
  const { orgType, refreshKey, paddingLeft } = props;
  const orgList = getOwn(ORG_LISTS, orgType);
  if (!orgList) throw new InvariantError(`Unsupported org type: ${orgType}`);

  const { path, params, groupId } = orgList;
  const apiClient = useApiClient();
  const { req, refresh } = useProfileListFetcher({
    name: `get-published/${orgType}-page`,
    owner: null,
    fetchPage: () => fetchPublishers(apiClient, path, params),
    refreshKey,
  });
  const orgs = req.data?.filter(({ slug }) => slug !== PELGRA_PROFILE_SLUG) ?? null;
  const { followedSet, limitedMemberInfoModal, follow, unfollow } = useProfilesFollowedWithChecks({
    profiles: orgs,
  });
  const [inviteModal, invite] = useProfileInviteModal();
  useScrollViewObserverForceVisibilityCheck(req.data);

  return (
    <View style={{ paddingLeft }}>
      <LoadingContent onRetry={refresh} req={{ data: orgs, error: req.error }}>
        {(shown) =>
          shown.length === 0 ? (
            <NoResults />
          ) : (
            <VirtualListBlocks id={`org-list-${orgType}`} itemHeightApprox={245} items={shown} rows={3}>
              {({ items }) =>
                items.map((org) => (
                  <View key={org.id} style={styles.item}>
                    <OrgCardWithCalls
                      {...getFollowedState({ followedSet, profile: org })}
                      groupId={groupId}
                      onFollow={follow}
                      onInvite={invite}
                      onUnfollow={unfollow}
                      org={org}
                      paddingLeft={0}
                      refreshKey={refreshKey}
                    />
                  </View>
                ))
              }
            </VirtualListBlocks>
          )
        }
      </LoadingContent>
      {inviteModal}
      {limitedMemberInfoModal}
    </View>
  );
}

const styles = StyleSheet.create({ item: { paddingBottom: 30 } });
