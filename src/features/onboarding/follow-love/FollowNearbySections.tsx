import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { getCitySearchParams, parseCityInfo } from '@/domain/places/cities';
import { searchProfiles } from '@/features/discover/searchProfiles';
import {
  FollowProfilesHorizontalList,
  useFollowStripHeight,
} from '@/features/network/FollowProfilesHorizontalList';
import type { ProfileWithWork } from '@/features/profile/lists/profileCollections';
import type { Profile, ProfileDetail } from '@/features/profile/profile';
import { fetchConnectionRequestsByReputationWithWork } from '@/features/profile/profileNetworkApi';
import { useRefocused } from '@/navigation/focus';
import { useTheme } from '@/ui/theme/themes';

export interface FollowSectionProps {
  readonly viewerSlug: string;
  readonly excludeSensitiveContent: boolean;
  readonly paddingLeft: number;
  readonly onFollowed: () => void;
  readonly onUnfollowed: () => void;
  /** Told once, how many of the people the member follows already. */
  readonly onProfilesLoaded: (followedCount: number) => void;
}

const WORK_SIZE = { workWidth: 145, workHeight: 196 };
const PADDING = 20;

interface FollowStripProps extends Pick<FollowSectionProps, 'paddingLeft' | 'onFollowed' | 'onUnfollowed'> {
  readonly id: string;
  readonly profilesWithWorks: readonly Pick<ProfileWithWork, 'profile' | 'works'>[];
  readonly showCity?: boolean;
}

/** A strip of people. A press on a picture opens nothing here; there is nowhere to go yet. */
export function FollowStrip(props: FollowStripProps) {
  const { isMobile } = useTheme();
  const height = useFollowStripHeight(WORK_SIZE.workHeight) + PADDING;
  return (
    <View style={{ height, paddingBottom: PADDING }}>
      {props.profilesWithWorks.length > 0 ? (
        <FollowProfilesHorizontalList
          {...props}
          {...WORK_SIZE}
          onSelectProfile={() => {}}
          scrollStep={isMobile ? 320 : 480}
        />
      ) : null}
    </View>
  );
}

/** Tells, the first time that there are people, how many of them the member follows. */
export function useFollowedCount(
  profiles: readonly Profile[] | null | undefined,
  onProfilesLoaded: (followedCount: number) => void,
) {
  const isToldRef = useRef(false);
  const tell = useEffectEvent(() => {
    if (isToldRef.current || !profiles?.length) return;
    isToldRef.current = true;
    onProfilesLoaded(profiles.filter(({ followed, collabed }) => followed || collabed).length);
  });
  useEffect(() => tell(), [profiles]);
}

interface RequestSectionProps extends FollowSectionProps {
  /** A failure counts as none: it must not hide the other sections. */
  readonly onLoaded: (count: number) => void;
}

export function FollowConnnectionRequestSection(props: RequestSectionProps) {
  const { viewerSlug: profileSlug, excludeSensitiveContent, onLoaded } = props;
  const { req, refresh } = useFetcher(fetchConnectionRequestsByReputationWithWork, {
    profileSlug,
    offset: 0,
    limit: 20,
    deboostSensitive: excludeSensitiveContent,
    excludeSensitiveContent,
  });
  useRefocused(() => void refresh());
  const count = req.data?.length ?? (req.error ? 0 : null);
  const tell = useEffectEvent((loaded: number) => onLoaded(loaded));
  useEffect(() => {
    if (count !== null) tell(count);
  }, [count]);

  const invitations = (req.data ?? []).map(({ profile, works = [] }) => ({ profile, works }));
  return <FollowStrip {...props} id="follow-connection-requests" profilesWithWorks={invitations} showCity />;
}

interface NearbySectionProps extends FollowSectionProps {
  readonly viewerCity: NonNullable<ProfileDetail['city']> | null;
}

export function FollowNearbySection(props: NearbySectionProps) {
  const { viewerCity, excludeSensitiveContent, onProfilesLoaded } = props;
  const { req, refresh } = useFetcher(fetchNeighbours, { viewerCity, excludeSensitiveContent });
  useRefocused(() => void refresh());
  const people = req.data ?? [];
  useFollowedCount(
    req.data?.map(({ profile }) => profile),
    onProfilesLoaded,
  );
  return <FollowStrip {...props} id="follow-nearby" profilesWithWorks={people} showCity />;
}

async function fetchNeighbours(
  apiClient: ApiClient,
  { viewerCity, excludeSensitiveContent }: Pick<NearbySectionProps, 'viewerCity' | 'excludeSensitiveContent'>,
) {
  const { data } = await searchProfiles(apiClient, {
    ...getCitySearchParams(parseCityInfo(viewerCity)),
    nearYou: true,
    sensitiveContentDecay: excludeSensitiveContent ? 0.2 : undefined,
    workLimit: 2,
    offset: 0,
    limit: 20,
  });
  return data;
}
