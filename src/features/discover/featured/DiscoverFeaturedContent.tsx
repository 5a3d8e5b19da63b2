import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { SubmittedLevel } from '@/core/vocabulary/enums';
import { parseCityInfo } from '@/domain/places/cities';
import { DiscoverConnectionFinderBanner } from '@/features/network/contacts/DiscoverConnectionFinderBanner';
import { ContentCategoryFollowBanner } from '@/features/photos/genres/ContentCategoryFollowBanner';
import { useTopApprovedGenresFetcher } from '@/features/photos/genres/useTopApprovedGenresFetcher';
import { shouldShowWorkPreferencesPrompt } from '@/features/profile-edit/work-preferences/workPreferencesPrompt';
import { shouldShowLimitedMemberPromptBanner } from '@/member/limited/limitedMemberRules';
import { useRefocused } from '@/navigation/focus';
import { Spinner2 } from '@/ui/controls/Spinner2';

import { DiscoverSpecialtySearchSection } from '../sections/DiscoverSpecialtySearchSection';
import { DiscoverManageConnectionRequestsSection } from './DiscoverManageConnectionRequestsSection';
import { FeaturedSections } from './FeaturedSections';
import { useConnectionFinderState } from './useConnectionFinderState';

interface DiscoverFeaturedContentProps {
  readonly refreshKey: string;
  readonly paddingLeft: number;
  /** Asks the screen for a new refresh key. */
  readonly onRefresh: () => void;
}

/**
 * Whom to meet while nobody is searched for. What stands above the sections may turn out to be nothing: all of it shows
 * at once, when that is known, so that nothing moves under the member's finger.
 */
export function DiscoverFeaturedContent({
  refreshKey,
  paddingLeft,
  onRefresh,
}: DiscoverFeaturedContentProps) {
  const session = useSession();
  const member = isLoggedIn(session) ? session : null;
  const genres = useTopApprovedGenresFetcher();
  const finder = useConnectionFinderState(session);
  const [finderVisit, setFinderVisit] = useState(0);
  const [requestCount, setRequestCount] = useState<number | null>(member ? null : 0);

  const followed = genres.req.data?.filter((genre) => genre.followed).map(({ slug }) => slug);
  // Without the list nobody knows what the member follows; people show all the same.
  const areGenresKnown = followed !== undefined || genres.req.error !== null;
  const followedSlugs = [...(followed ?? [])].sort();
  const isReady = finder.isShown !== null && areGenresKnown && requestCount !== null;

  useRefocused(() => {
    if (followed?.length === 0) genres.refresh();
    // The member may have connected their contacts meanwhile.
    if (finder.isShown) setFinderVisit((old) => old + 1);
  });

  const isUnsubmitted = member !== null && member.profile.securityLevel < SubmittedLevel;
  const asksForGenres =
    member !== null &&
    followed?.length === 0 &&
    !shouldShowLimitedMemberPromptBanner(session) &&
    !shouldShowWorkPreferencesPrompt(session);

  return (
    <View style={styles.parts}>
      {finder.isShown !== false ? (
        <DiscoverConnectionFinderBanner key={finderVisit} onLoaded={finder.decide} />
      ) : asksForGenres ? (
        <ContentCategoryFollowBanner
          onDone={onRefresh}
          text={t('followGenresToFindPeople')}
          type={isUnsubmitted ? 'secondary' : 'primary'}
        />
      ) : null}
      {member && requestCount !== 0 ? (
        <DiscoverManageConnectionRequestsSection
          isShown={isReady}
          onLoaded={setRequestCount}
          onRefresh={onRefresh}
          paddingLeft={paddingLeft}
          profileSession={member}
          refreshKey={refreshKey}
        />
      ) : null}
      {isReady ? (
        <View>
          <DiscoverSpecialtySearchSection
            orgSpecialtyName={(member && getDefaultOrgForRep(member.detail)?.defaultSpecialtyName) ?? null}
            paddingLeft={paddingLeft}
            viewerCity={parseCityInfo(member?.detail.city)}
            viewerSpecialtyName={member?.profile.defaultSpecialtyName ?? null}
          />
          <FeaturedSections
            followedContentCategorySlugs={followedSlugs}
            paddingLeft={paddingLeft}
            refreshKey={refreshKey}
            viewerSlug={member?.profile.slug ?? null}
          />
        </View>
      ) : (
        <Spinner2 timeout={1000} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ parts: { gap: 40, paddingBottom: 80 } });
