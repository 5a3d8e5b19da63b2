import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { getProfileWorksCollectionId } from '@/features/feed/sources/profileWorkCollection';
import { useWorkCollectionFetcher } from '@/features/feed/useWorkCollectionFetcher';
import { WorkProfileCard } from '@/features/profile/cards/WorkProfileCard';
import { fetchProfileDetail } from '@/features/profile/profileApi';
import { updateProfileStoreState } from '@/features/work/workStore';
import { ProfileLink } from '@/ui/navigation/ProfileLink';

import { EMBED_HEIGHT, EMBED_RADIUS, EMBED_WIDTH, EmbedWrapper } from './EmbedWrapper';
import { useOnPressLink } from './useOnPressLink';

/** A profile with its best work. */
export function ProfileLinkEmbed({ slug: linkedSlug }: { readonly slug: string }) {
  const store = useStore();
  const onPressLink = useOnPressLink();
  const { data: profile, error } = useStoredFetcher({
    subject: linkedSlug,
    revalidate: false,
    read: ({ profilesBySlug }, slug) => getOwn(profilesBySlug, slug),
    async load(apiClient, slug) {
      updateProfileStoreState(store, await fetchProfileDetail({ apiClient, slug }));
      return () => null;
    },
  });
  const { works } = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(linkedSlug),
    revalidate: false,
    excludeSensitiveContent: true,
  });

  return (
    <EmbedWrapper error={error}>
      {profile ? (
        <ProfileLink accessibilityLabel={profile.fullName} onPress={onPressLink} slug={linkedSlug}>
          <WorkProfileCard
            borderRadius={EMBED_RADIUS}
            profile={profile}
            work={works?.find((work) => !work.hasSensitiveContent) ?? null}
            workHeight={EMBED_HEIGHT}
            workWidth={EMBED_WIDTH}
          />
        </ProfileLink>
      ) : null}
    </EmbedWrapper>
  );
}
