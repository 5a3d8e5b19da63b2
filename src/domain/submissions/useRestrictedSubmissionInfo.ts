import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { CityInfo } from '@/domain/places/cities';
import type { Profile } from '@/domain/profile/profile';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';

import { getLastPart, isSameCountry, type Resident } from './isSameCountry';
import { isRestrictedPublisher } from './restrictedPublishers';

type Submitter = Pick<Profile, 'id'> & Resident;
type PublisherCity = Pick<CityInfo, 'displayName' | 'country'>;

interface RestrictedSubmissionInfo {
  readonly isRestricted: boolean;
  /** The publisher's city. */
  readonly restrictedLocation: PublisherCity | null;
  readonly restrictedMessage: string | null;
}

const UNRESTRICTED: RestrictedSubmissionInfo = {
  isRestricted: false,
  restrictedLocation: null,
  restrictedMessage: null,
};

/** Some publishers take submissions from their own country only. */
export function useRestrictedSubmissionInfo({
  publisherSlug,
}: {
  readonly publisherSlug: string | null | undefined;
}) {
  const { data: publisher } = useProfileDetailFetcher(publisherSlug, null, {
    revalidate: false,
    updateViewerSession: false,
  });
  const session = useSessionOrNull();
  const isRestricted = publisher !== null && isRestrictedPublisher(publisher.id);

  /** Whether this profile may submit to the publisher. */
  function canSubmit(profile: Submitter | null | undefined): boolean {
    if (!isRestricted) return true;
    if (!profile) return false;
    // A session keeps its member's city beside the profile.
    const detail = isLoggedIn(session) && session.profile.id === profile.id ? session.detail : profile.detail;
    return isSameCountry(publisher, { ...profile, detail });
  }
  return { restrictedInfo: isRestricted ? getRestrictedInfo(publisher) : UNRESTRICTED, canSubmit };
}

function getRestrictedInfo({ fullName, detail }: Profile): RestrictedSubmissionInfo {
  const restrictedLocation = detail?.city ?? null;
  const location = restrictedLocation && getCountryName(restrictedLocation);
  const restrictedMessage = location
    ? t('submissionsRestrictedPublisherAndLocation', { publisher: fullName, location })
    : null;
  return { isRestricted: true, restrictedLocation, restrictedMessage };
}

function getCountryName({ country, displayName }: PublisherCity): string {
  if (country === 'US') return 'United States';
  return country === 'CA' ? 'Canada' : getLastPart(displayName);
}
