import { StyleSheet, View } from 'react-native';

import type { ApiClient, ApiQuery } from '@/core/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { apiPath } from '@/core/apiPath';
import type { ProfileWithWork } from '@/core/profileCollections';
import { t } from '@/core/translations';
import { useProfileWithWorksListFetcher } from '@/core/useProfileListFetcher';
import { useSensitiveContentState } from '@/domain/sensitiveContent/SensitiveContentProvider';
import { FollowProfilesHorizontalList } from '@/features/network/FollowProfilesHorizontalList';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { Text } from '@/ui/theme/Text';

interface FollowingMembersSectionProps {
  readonly profileSlug: string;
  readonly refreshKey: string | null;
  readonly paddingLeft: number;
}

/** The first members that a profile follows, each with two works. */
export function FollowingMembersSection(props: FollowingMembersSectionProps) {
  const { profileSlug, refreshKey, paddingLeft } = props;
  const apiClient = useApiClient();
  const excludeSensitiveContent = !useSensitiveContentState().alwaysShowSensitive;
  const listId = `profile/${profileSlug}/following/${excludeSensitiveContent ? 'non-sensitive' : 'sensitive'}`;
  const { req, refresh } = useProfileWithWorksListFetcher({
    collectionId: listId,
    fetchKey: listId,
    refreshKey,
    fetchLimit: 15,
    fetchProfilesWithWorks: async ({ offset, limit }) => ({
      data: await fetchFollowedProfiles(apiClient, profileSlug, { offset, limit, excludeSensitiveContent }),
    }),
  });

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" size={18} style={{ paddingLeft }} weight={600}>
        {t('membersYouFollow')}
      </Text>
      <View style={styles.members}>
        <LoadingContent req={{ ...req, refresh: () => refresh() }}>
          {(profilesWithWorks) => (
            <FollowProfilesHorizontalList
              colMargin={15}
              id={listId}
              paddingLeft={paddingLeft}
              profilesWithWorks={profilesWithWorks}
              workHeight={180}
              workWidth={145}
            />
          )}
        </LoadingContent>
      </View>
    </View>
  );
}

function fetchFollowedProfiles(apiClient: ApiClient, slug: string, query: ApiQuery) {
  const path = apiPath`/v2/profiles/${slug}/following-with-work`;
  return apiClient.getRequiredRecords<ProfileWithWork>(path, 'profileWithWork', { ...query, workLimit: 2 });
}

const styles = StyleSheet.create({ section: { gap: 15 }, members: { minHeight: 226 } });
