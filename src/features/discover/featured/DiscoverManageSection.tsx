import { useState } from 'react';

import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileSummary } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import {
  ProfileCollabsListModal,
  ProfileConnectionsListModal,
  ProfileFollowersListModal,
} from '@/features/network/ProfileNetworkModals';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { BLOCKS } from '@/features/safety/block/blockApi';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

import { DiscoverSectionTitle } from '../sections/DiscoverSectionTitle';
import { MemberSection } from '../sections/MemberSection';
import { useSensitivityWord } from '../sections/useSensitivityWord';

interface SectionProps {
  /** Whose network it is. */
  readonly profileSession: LoggedInSession;
  readonly refreshKey: string;
  readonly paddingLeft: number;
}

interface ListModalProps {
  readonly profile: Profile;
  readonly summary: ProfileSummary;
  readonly onClose: () => void;
}

/** Who is connected with whom changes with them. */
export const THINGS_WITH_CONNECTIONS = ['follow', BLOCKS];

const CONNECTIONS = {
  title: 'connections',
  countField: 'connectionCount',
  endpoint: 'connected-profiles-with-work',
  recordType: 'connectedProfile',
  isSeenFirst: true,
  renderModal: (props: ListModalProps) => <ProfileConnectionsListModal {...props} isOwner />,
} as const;

const FOLLOWERS = {
  title: 'followers',
  countField: 'followerCount',
  endpoint: 'followers-with-work',
  recordType: 'profileWithWork',
  isSeenFirst: true,
  renderModal: (props: ListModalProps) => <ProfileFollowersListModal {...props} />,
} as const;

const COLLABS = {
  title: 'collabs',
  countField: 'collabCount',
  endpoint: 'collaborator-profiles-with-work',
  recordType: 'profileWithWork',
  isSeenFirst: false,
  query: { deboostSensitive: false },
  renderModal: (props: ListModalProps) => <ProfileCollabsListModal {...props} deboostSensitive={false} />,
} as const;

export const DiscoverManageConnectionsSection = (props: SectionProps) => (
  <PeopleSection {...props} people={CONNECTIONS} />
);
export const DiscoverManageFollowersSection = (props: SectionProps) => (
  <PeopleSection {...props} people={FOLLOWERS} />
);
export const DiscoverManageCollabsSection = (props: SectionProps) => (
  <PeopleSection {...props} people={COLLABS} />
);

interface PeopleSectionProps extends SectionProps {
  readonly people: typeof CONNECTIONS | typeof FOLLOWERS | typeof COLLABS;
}

const getPath = (slug: string, endpoint: string) => apiPath`/v2/profiles/${slug}/${endpoint}`;

/** The first of some people around a profile, and the way to all of them. */
function PeopleSection({ people, profileSession, refreshKey, paddingLeft }: PeopleSectionProps) {
  const { slug, summary } = profileSession.profile;
  const apiClient = useApiClient();
  const [isModalOpen, setIsModalOpen] = useState(false);
  const excludeSensitiveContent = useHidesSensitive();
  const id = `discover-${people.title}`;
  const observed = useScrollViewObservedItem({ id, threshold: 0.5, initialIsVisible: people.isSeenFirst });
  const { req, refresh } = useProfileWithWorksListFetcher({
    name: `discover/${people.title}/${useSensitivityWord()}`,
    owner: slug,
    refreshKey,
    fetchLimit: 15,
    manualRefresh: !observed.isVisible,
    about: people === COLLABS ? null : THINGS_WITH_CONNECTIONS,
    async fetchPage({ offset, limit }) {
      const data = await apiClient.getRequiredRecords<ProfileWithWork>(
        getPath(slug, people.endpoint),
        people.recordType,
        { offset, limit, workLimit: 2, excludeSensitiveContent, ...('query' in people && people.query) },
      );
      return { data };
    },
  });

  const label = t(people.title);
  return (
    <>
      <MemberSection
        id={id}
        includesOwn
        observed={observed}
        onRetry={() => refresh()}
        paddingLeft={paddingLeft}
        req={req}
        title={
          <DiscoverSectionTitle
            paddingLeft={paddingLeft}
            title={summary ? `${formatCount(summary[people.countField])} ${label}` : label}
            viewAllOnPress={summary && (() => setIsModalOpen(true))}
          />
        }
        workHeight={196}
      />
      {isModalOpen && summary
        ? people.renderModal({
            profile: profileSession.profile,
            summary,
            onClose: () => setIsModalOpen(false),
          })
        : null}
    </>
  );
}
