import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { getProfileWorksCollectionId } from '@/features/feed/sources/profileWorkCollection';
import { useWorkCollectionFetcher } from '@/features/feed/useWorkCollectionFetcher';
import { WorkProfileCard } from '@/features/profile/cards/WorkProfileCard';
import { fetchProfileDetail } from '@/features/profile/profileApi';
import { updateProfileStoreState } from '@/features/work/workStore';
import { ProfileLink } from '@/ui/navigation/ProfileLink';

import { EMBED_HEIGHT, EMBED_RADIUS, EMBED_WIDTH, EmbedWrapper } from './EmbedWrapper';
import { useMissingRecord } from './useMissingRecord';
import { useOnPressLink } from './useOnPressLink';

/** A profile with its best work. */
export function ProfileLinkEmbed({ slug }: { readonly slug: string }) {
  const apiClient = useApiClient();
  const store = useStore();
  const onPressLink = useOnPressLink();
  const profile = useStoreStateSelector((state) => getOwn(state.profilesBySlug, slug));
  const { works } = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(slug),
    revalidate: false,
    excludeSensitiveContent: true,
  });
  const error = useMissingRecord(!profile, async () =>
    updateProfileStoreState(store, await fetchProfileDetail({ apiClient, slug })),
  );

  return (
    <EmbedWrapper error={error}>
      {profile ? (
        <ProfileLink accessibilityLabel={profile.fullName} onPress={onPressLink} slug={slug}>
          <WorkProfileCard
            borderRadius={EMBED_RADIUS}
            profile={profile}
            work={works?.[0] ?? null}
            workHeight={EMBED_HEIGHT}
            workWidth={EMBED_WIDTH}
          />
        </ProfileLink>
      ) : null}
    </EmbedWrapper>
  );
}
