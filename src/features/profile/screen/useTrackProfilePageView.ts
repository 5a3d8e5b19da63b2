import { useEffect, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { trackContentView } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { useIsFocused } from '@/navigation/focus';
import { useTrackPageView } from '@/navigation/useTrackPageView';

export function getProfileTitle(profile: Profile): string {
  const accepts = isPublisherProfile(profile) && profile.acceptsSubmissions;
  return `${profile.fullName}${accepts ? ' - Accepting submissions on Pelgra' : ''}`;
}

interface ProfilePageView {
  readonly slug: string;
  readonly profile: Profile | null;
  readonly groupId: string | null;
  readonly initialTab: ProfileWorkType;
  readonly isSelf: boolean;
}

/** Counts who looks at which profile, from when there is something to see. */
export function useTrackProfilePageView({ slug, profile, groupId, initialTab, isSelf }: ProfilePageView) {
  const visit = { groupId: groupId ?? undefined, initialTab };
  const isOrg = profile?.profileType === 'organization';
  useTrackPageView(
    {
      title: profile ? getProfileTitle(profile) : '',
      contentGroup: isOrg ? 'org-profile-detail' : 'profile-detail',
      eventType: isOrg ? 'viewedOrgProfile' : 'viewedProfile',
      data: isOrg
        ? { orgId: profile.id, orgLevel: profile.profileLevel, ...visit }
        : { profileId: profile?.id, profileLevel: profile?.profileLevel, ...visit, isSelf: String(isSelf) },
    },
    [slug],
    profile,
  );
}

/** Tells the service of each profile that comes into sight. */
export function useTrackPortfolioView(profileSlug: string | undefined) {
  const apiClient = useApiClient();
  const isFocused = useIsFocused();
  const lastSlugRef = useRef<string>(undefined);
  useEffect(() => {
    if (!isFocused || lastSlugRef.current === profileSlug) return;
    lastSlugRef.current = profileSlug;
    if (profileSlug) void trackContentView(apiClient, { contentType: 'portfolio', slug: profileSlug });
  }, [apiClient, isFocused, profileSlug]);
}
