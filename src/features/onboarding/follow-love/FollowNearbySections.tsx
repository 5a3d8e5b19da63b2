import { type ComponentProps, useEffect, useEffectEvent } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { leaveOutOwnAndBlocked } from '@/core/session/managedProfiles';
import { useSession } from '@/core/session/SessionProvider';
import { getCitySearchParams, parseCityInfo } from '@/domain/places/cities';
import type { ProfileDetail } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { fetchConnectionRequestsByReputationWithWork } from '@/domain/profile/profileNetworkApi';
import { searchProfiles } from '@/features/discover/searchProfiles';
import {
  FollowProfilesHorizontalList,
  useFollowStripHeight,
} from '@/features/network/FollowProfilesHorizontalList';
import { useRefocused } from '@/navigation/focus';
import { useTheme } from '@/ui/theme/themes';

import { PeopleSection, type PeopleSectionHeading } from './PeopleSection';
import { useShownPeople } from './useConnectionCount';

export interface FollowSectionProps extends PeopleSectionHeading {
  readonly viewerSlug: string;
  readonly excludeSensitiveContent: boolean;
}

const WORK_SIZE = { workWidth: 145, workHeight: 196 };
const PADDING = 20;

type PersonWithWorks = Pick<ProfileWithWork, 'profile' | 'works'>;

interface FollowStripProps extends PeopleSectionHeading {
  readonly id: string;
  readonly req: ComponentProps<typeof PeopleSection<PersonWithWorks>>['req'];
  readonly showCity?: boolean;
}

/** A strip of people, each with a work. A press on a picture opens nothing here; there is nowhere to go yet. */
export function FollowStrip({ req, ...props }: FollowStripProps) {
  const { isMobile } = useTheme();
  const height = useFollowStripHeight(WORK_SIZE.workHeight) + PADDING;
  const data = req.data?.filter(({ works }) => works.length > 0) ?? null;
  return (
    <PeopleSection {...props} height={height} req={{ ...req, data }}>
      {(people) => (
        <FollowProfilesHorizontalList
          {...props}
          {...WORK_SIZE}
          onSelectProfile={() => {}}
          profilesWithWorks={people}
          scrollStep={isMobile ? 320 : 480}
        />
      )}
    </PeopleSection>
  );
}

interface RequestSectionProps extends FollowSectionProps {
  /** Also after a failure: it must not hide the other sections. */
  readonly onLoaded: () => void;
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
  const isLoaded = Boolean(req.data ?? req.error);
  const tell = useEffectEvent(() => onLoaded());
  useEffect(() => {
    if (isLoaded) tell();
  }, [isLoaded]);

  useShownPeople(req.data?.map(({ profile }) => profile));

  const data = req.data?.map(({ profile, works = [] }) => ({ profile, works })) ?? null;
  return <FollowStrip {...props} id="follow-connection-requests" req={{ ...req, data, refresh }} showCity />;
}

interface NearbySectionProps extends FollowSectionProps {
  readonly viewerCity: NonNullable<ProfileDetail['city']> | null;
}

export function FollowNearbySection(props: NearbySectionProps) {
  const { viewerCity, excludeSensitiveContent } = props;
  const session = useSession();
  const { req, refresh } = useFetcher(fetchNeighbours, { viewerCity, excludeSensitiveContent });
  useRefocused(() => void refresh());
  const data = req.data && leaveOutOwnAndBlocked(session, req.data); // who lives there finds themselves, too
  useShownPeople(data?.map(({ profile }) => profile));
  return <FollowStrip {...props} id="follow-nearby" req={{ ...req, data, refresh }} showCity />;
}

async function fetchNeighbours(
  apiClient: ApiClient,
  { viewerCity, excludeSensitiveContent }: Pick<NearbySectionProps, 'viewerCity' | 'excludeSensitiveContent'>,
) {
  const { data } = await searchProfiles(apiClient, {
    ...getCitySearchParams(parseCityInfo(viewerCity)),
    nearYou: true,
    sensitiveContentDecay: excludeSensitiveContent ? 0.2 : undefined,
    excludeSensitiveContent,
    workLimit: 2,
    offset: 0,
    limit: 20,
  });
  return data;
}
