import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useProfileListFetcher } from '@/domain/profile/useProfileListFetcher';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { fetchPublishers } from '../publishers/fetchPublishers';
import type { SectionProps } from './SectionProps';
import { SuggestedOrgFollowsModal } from './SuggestedOrgFollowsModal';

const SIZE = 100;
const GAP = 10;

const getPath = (slug: string) => apiPath`/v2/submission-categories/followed-publishers/${slug}`;

/** The publishers that the member follows; who follows none gets some to choose from. */
export function GetPublishedFollowedSection({ refreshKey, paddingLeft }: SectionProps) {
  const { isVisible, viewRef } = useScrollViewObservedItem({ id: 'followed-orgs', threshold: 0.5 });
  const apiClient = useApiClient();
  const viewer = getViewerProfile(useSession());
  const [isSuggesting, setIsSuggesting] = useState(false);
  const { req, refresh } = useProfileListFetcher({
    name: 'get-published/followed',
    owner: viewer?.slug ?? null,
    async fetchPage() {
      if (!viewer) return { data: [], complete: true };
      return fetchPublishers(apiClient, getPath(viewer.slug), { limit: 20 });
    },
    manualRefresh: !isVisible,
    refreshKey,
    about: 'follow', // from the suggestions, or on the page of a publisher
  });

  return (
    <View style={{ gap: 15 }}>
      <GetPublishedSectionTitle paddingLeft={paddingLeft} title={t('following')} />
      <View collapsable={false} ref={viewRef} style={styles.box}>
        {isVisible ? (
          <LoadingContent onRetry={refresh} req={req} style={styles.box}>
            {(orgs) =>
              orgs.length > 0 ? (
                <HorizontalScroller
                  getItemKey={({ id }) => String(id)}
                  height={SIZE}
                  id="followed-orgs"
                  itemWidth={SIZE + GAP}
                  items={orgs}
                  paddingLeft={paddingLeft}
                  renderItem={({ item }) => <OrgTile org={item} />}
                />
              ) : (
                <View style={{ paddingLeft }}>
                  <SuggestionsTile onPress={() => setIsSuggesting(true)} />
                </View>
              )
            }
          </LoadingContent>
        ) : null}
      </View>
      {viewer && isSuggesting ? (
        <SuggestedOrgFollowsModal onClose={() => setIsSuggesting(false)} profile={viewer} />
      ) : null}
    </View>
  );
}

function OrgTile({ org }: { readonly org: Profile }) {
  const { colors } = useTheme();
  return (
    <ProfileLink
      accessibilityLabel={org.fullName}
      slug={org.slug}
      style={[styles.tile, { backgroundColor: colors.panel1 }]}
    >
      <OrgLogo maxHeight={35} maxWidth={60} name={org.fullName} tintColor={colors.fg} uuid={org.logoUuid} />
    </ProfileLink>
  );
}

function SuggestionsTile({ onPress }: { readonly onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityLabel={t('suggestedForYou')}
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.tile, { backgroundColor: colors.panel1 }]}
    >
      <Text size={24} weight={600}>
        12
      </Text>
      <Text center color={colors.muted} size={10}>
        {t('suggestedForYou')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // A failure takes more room.
  box: { minHeight: SIZE },
  tile: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderRadius: SIZE / 2,
  },
});
