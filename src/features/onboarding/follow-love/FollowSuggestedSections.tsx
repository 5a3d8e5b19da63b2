import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { useStoreStateSelector } from '@/core/store/store';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import type { Work } from '@/domain/works/work';
import { getCreditedProfilesWithWork } from '@/domain/works/workCredits';
import { useForYouFeedCollection } from '@/features/discover/useForYouFeedCollection';
import { getProfileSlugFromTarget } from '@/member/login/loginTarget';

import { type FollowSectionProps, FollowStrip } from './FollowNearbySections';
import { FollowProfileVerticalList } from './FollowProfileVerticalList';
import { PeopleSection } from './PeopleSection';
import { useShownPeople } from './useConnectionCount';

interface FeedSectionProps extends FollowSectionProps {
  readonly refreshKey: number;
  /** How many genres the member follows. */
  readonly genreCount: number;
}

function useFeed(
  { viewerSlug, genreCount, excludeSensitiveContent, refreshKey }: FeedSectionProps,
  feed: { readonly collectionId: string; readonly decayDays: number },
) {
  const contentCategoryFollowCount = genreCount;
  const shared = { viewerSlug, contentCategoryFollowCount, excludeSensitiveContent, refreshKey };
  return useForYouFeedCollection({ ...feed, ...shared });
}

const isEqualList = (a: readonly Work[], b: readonly Work[]) =>
  a.length === b.length && a.every((work, index) => work === b[index]);

interface RecommendedSectionProps extends FeedSectionProps {
  readonly target: string;
}

/** Who made the works that the member has just loved, and others like them; first of all whom they came for. */
export function FollowRecommendedSection(props: RecommendedSectionProps) {
  const { viewerSlug, excludeSensitiveContent, target } = props;
  const { works, error, fetchMore } = useFeed(props, {
    collectionId: 'onboarding/follow-recommended',
    decayDays: 10,
  });
  const loved = useStoreStateSelector(
    ({ worksBySlug }) => Object.values(worksBySlug ?? {}).filter((work) => work.loved),
    isEqualList,
  );
  const slug = getProfileSlugFromTarget(target);
  const { req } = useFetcher(fetchProfileWithWork, { slug, excludeSensitiveContent });

  const isReady = works !== null && (req.data !== null || req.error !== null);
  const people = isReady
    ? [
        ...(req.data ?? []),
        ...getCreditedProfilesWithWork({
          works: [...loved, ...works],
          forProfileSlug: viewerSlug,
          excludePublishers: true,
        }),
      ].filter(
        ({ profile }, index, all) => all.findIndex((other) => other.profile.id === profile.id) === index,
      )
    : null;
  useShownPeople(people?.map(({ profile }) => profile));
  return <FollowStrip {...props} id="follow-recommended" req={{ data: people, error, refresh: fetchMore }} />;
}

async function fetchProfileWithWork(
  apiClient: ApiClient,
  {
    slug,
    excludeSensitiveContent,
  }: { readonly slug: string | null; readonly excludeSensitiveContent: boolean },
): Promise<ProfileWithWork[]> {
  if (!slug) return [];
  return apiClient.getRequiredRecords<ProfileWithWork>('/v2/profiles-with-work', 'profileWithWork', {
    slugs: slug,
    workLimit: 1,
    excludeSensitiveContent,
    excludeText: true,
  });
}

export function FollowTopSection(props: FeedSectionProps) {
  const { viewerSlug, excludeSensitiveContent, paddingLeft } = props;
  const { works, error, fetchMore } = useFeed(props, { collectionId: 'follow/top', decayDays: 90 });
  const people =
    works && getCreditedProfilesWithWork({ works, forProfileSlug: viewerSlug, excludePublishers: true });
  const data = people?.map(({ profile }) => profile) ?? null;
  useShownPeople(data);
  return (
    <PeopleSection {...props} req={{ data, error, refresh: fetchMore }}>
      {(profiles) => (
        <FollowProfileVerticalList
          excludeSensitiveContent={excludeSensitiveContent}
          id="follow/top"
          paddingLeft={paddingLeft}
          profiles={profiles}
        />
      )}
    </PeopleSection>
  );
}
