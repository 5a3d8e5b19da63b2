import { useEffect, useEffectEvent, useState } from 'react';

import { useReading, useReread } from '@/core/requests/useReread';
import { useFeatureFlag } from '@/core/settings/featureFlags';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { shouldShowMissingPhotosProfileLayout } from '@/domain/profile/profileTheme';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import { useInitialWork } from '@/features/feed/grid/useInitialWork';
import { DigitalsSheet } from '@/features/model-card/DigitalsSheet';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';

import { ProfileDetailMissingPhotos } from './missing-photos/ProfileDetailMissingPhotos';
import { ProfileDetailOrgContent } from './org/ProfileDetailOrgContent';
import { ProfileDetailOrgUnclaimedContent } from './org/ProfileDetailOrgUnclaimedContent';
import {
  ProfileDetailPersonContent,
  type ProfileDetailPersonContentProps,
} from './person/ProfileDetailPersonContent';
import { FIRST_WORKS, type ProfileDetailContentProps } from './profileDetailContentProps';

type HostOptions = Pick<
  ProfileDetailPersonContentProps,
  'includeInsets' | 'customActionBar' | 'forceNativeLayout'
>;

/** The page of a profile, by what kind of profile it is; and its works, which all kinds show. */
export function ProfileDetailContent(props: ProfileDetailContentProps & HostOptions) {
  const { profile, profileDetail, isOwner, selectedTab, selectedCategorySlug, refreshKey } = props;
  const collectionId = getProfileWorksCollectionId(profile.slug, selectedTab, selectedCategorySlug);
  const workCollectionFetcherResult = useWorkCollectionFetcher({
    collectionId,
    extraParams: { refreshKey },
    initialLimit: FIRST_WORKS,
    revalidate: useRevalidation(refreshKey, props.onRefresh),
  });
  useInitialWork({
    ...workCollectionFetcherResult,
    ...(profile.blockStatus && { works: null }),
    collectionId,
    workDetailRouteName: props.workDetailRouteName,
  });
  useFollowedRefresh(profile, props.onRefresh);
  const body = { ...props, collectionId, workCollectionFetcherResult };

  if (profile.profileType === 'organization') {
    return profile.securityLevel === UnclaimedLevel ? (
      <ProfileDetailOrgUnclaimedContent {...body} />
    ) : (
      <ProfileDetailOrgContent {...body} />
    );
  }
  const isMissingPhotos = shouldShowMissingPhotosProfileLayout({ isOwner, profileDetail });
  if (isMissingPhotos === null) return null; // nobody knows yet which page it will be
  return (
    <DigitalsSheet
      detail={profileDetail}
      onRefresh={props.onRefresh}
      profile={profile}
      theme={isMissingPhotos ? 'light' : undefined}
    >
      {(onEditDigitals) =>
        isMissingPhotos ? (
          <ProfileDetailMissingPhotos {...props} onEditDigitals={onEditDigitals} />
        ) : (
          <ProfileDetailPersonContent {...body} onEditDigitals={onEditDigitals} />
        )
      }
    </DigitalsSheet>
  );
}

/** Whether stored works are fetched anew: not for who comes back, until they ask for it. */
function useRevalidation(refreshKey: string | null, onRefresh: () => unknown): boolean {
  const isNewVisit = useIsNewVisit();
  const [firstKey] = useState(refreshKey);
  const isExperimental = useFeatureFlag('experimentalFeeds');
  const refresh = useEffectEvent(onRefresh);

  useEffect(() => {
    if (!isExperimental) return undefined;
    const timer = setTimeout(() => refresh(), 200);
    return () => clearTimeout(timer);
  }, [isExperimental]);
  return isNewVisit || isExperimental || refreshKey !== firstKey;
}

/**
 * Loads a profile again when the viewer follows it or no longer does, or hears that it follows them: what they may see
 * changes with it, and so do the counts. The service has to know first.
 */
function useFollowedRefresh({ id }: Profile, onRefresh: () => unknown): void {
  useReread(`follow/${id}`, useReading(), () => void onRefresh());
}
