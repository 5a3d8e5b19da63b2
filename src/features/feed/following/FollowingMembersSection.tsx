import { StyleSheet, View } from 'react-native';

import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { readSettled } from '@/core/requests/changes';
import { t } from '@/core/texts/translations';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import {
  FollowProfilesHorizontalList,
  useFollowStripHeight,
} from '@/features/network/FollowProfilesHorizontalList';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';

const WORK_HEIGHT = 180;

interface FollowingMembersSectionProps {
  readonly profileSlug: string;
  readonly refreshKey: string | null;
  readonly paddingLeft: number;
}

/** The first members that a profile follows, each with two works. */
export function FollowingMembersSection(props: FollowingMembersSectionProps) {
  const { profileSlug, refreshKey, paddingLeft } = props;
  const apiClient = useApiClient();
  const minHeight = useFollowStripHeight(WORK_HEIGHT);
  const excludeSensitiveContent = useHidesSensitive();
  const { req, refresh } = useProfileWithWorksListFetcher({
    name: 'following',
    owner: profileSlug,
    query: { excludeSensitiveContent },
    refreshKey,
    fetchLimit: 15,
    fetchPage: async ({ offset, limit }) => ({
      data: await readSettled('follow', () =>
        fetchFollowedProfiles(apiClient, profileSlug, { offset, limit, excludeSensitiveContent }),
      ),
    }),
  });

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" size={18} style={{ paddingLeft }} weight={600}>
        {t('membersYouFollow')}
      </Text>
      <View style={{ minHeight }}>
        <LoadingContent req={{ ...req, refresh: () => refresh() }}>
          {(profilesWithWorks) => (
            <FollowProfilesHorizontalList
              colMargin={15}
              id={`profile/${profileSlug}/following`}
              paddingLeft={paddingLeft}
              profilesWithWorks={profilesWithWorks}
              workHeight={WORK_HEIGHT}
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

const styles = StyleSheet.create({ section: { gap: 15 } });
