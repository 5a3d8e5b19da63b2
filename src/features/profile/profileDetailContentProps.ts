import type { Session } from '@/core/session/session';
import type { Profile, ProfileDetail, ProfileSummary } from '@/domain/profile/profile';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import type { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';

import type { OrgDetailData } from './orgDetailData';

/** How many works a page begins with. */
export const FIRST_WORKS = 15;

/** What the page of any profile is drawn from. */
export interface ProfileDetailContentProps {
  /** The viewer's. */
  readonly session: Session;
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null;
  readonly profileSummary: ProfileSummary | null;
  readonly orgData: OrgDetailData | null;
  /** The viewer is the profile, or manages it. */
  readonly isOwner: boolean;
  readonly showSidebar: boolean;
  /** Where a work opens. */
  readonly workDetailRouteName: string;
  readonly selectedTab: ProfileWorkType;
  readonly selectedCategorySlug: string | null;
  /** A new one starts the works again. */
  readonly refreshKey: string | null;
  readonly groupId: string | null;
  readonly onSelectTab: (tab: ProfileWorkType) => void;
  /** The chosen genre once more, or null, clears the choice. */
  readonly onSelectCategory: (slug: string | null) => void;
  readonly onRefresh: () => Promise<void>;
  /** Told where the works begin, as a place in the scrolled content. */
  readonly onChangeFeedTop?: (top: number) => void;
}

/** What the body of a page gets besides: the works. */
export interface ProfileDetailBodyProps extends ProfileDetailContentProps {
  readonly collectionId: string;
  readonly workCollectionFetcherResult: ReturnType<typeof useWorkCollectionFetcher>;
}
