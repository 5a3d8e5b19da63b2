import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import { updateProfileStoreState } from '@/domain/works/workStore';
import { WorkProfileCard } from '@/features/network/people/WorkProfileCard';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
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
