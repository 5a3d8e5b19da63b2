import type { LoggedInSession, Session } from '@/core/session/session';
import { isRep, isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { shouldShowProfileSwitcher } from '@/features/people/switcher/ProfileDetailSwitcher';
import { ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import { ProfileLink } from '@/ui/navigation/ProfileLink';

import { getRouteWithFallback } from './settingsNavItems';

interface SettingsProfileSwitcherProps {
  readonly viewerSession: LoggedInSession;
  readonly selectedProfile: Profile | null;
  readonly section?: string | null;
  readonly isMobile: boolean;
}

/** Says whose settings these are, and leads to those of the member's other profiles. */
export function SettingsProfileSwitcher(props: SettingsProfileSwitcherProps) {
  const { viewerSession, selectedProfile, section, isMobile } = props;
  const { profile: ownProfile, detail } = viewerSession;
  if (!selectedProfile) return null;

  const isOwner = selectedProfile.id === ownProfile.id || isRep(viewerSession, selectedProfile);
  const isForeign = selectedProfile.id !== ownProfile.id;
  if (!isForeign && !shouldShowProfileSwitcher({ viewerSession, isOwner })) return null;

  const switcher = (
    <ProfileSwitcher
      getRoute={(profile) =>
        getRouteWithFallback(
          isMobile ? 'settings-list' : 'settings-detail',
          profile.profileType,
          isStaffAdmin(viewerSession),
          isPublisherProfile(profile),
          isMobile ? null : section,
          profile.slug,
        )
      }
      managedReps={isOwner ? detail.managedReps : null}
      selectedProfile={selectedProfile}
      sessionProfile={ownProfile}
    />
  );
  return shouldSwitcherLinkToProfile(viewerSession, selectedProfile, isOwner) ? (
    <ProfileLink slug={selectedProfile.slug}>{switcher}</ProfileLink>
  ) : (
    switcher
  );
}

/** Nothing to switch to: the name leads to its page. */
export function shouldSwitcherLinkToProfile(
  viewerSession: Session,
  selectedProfile: Profile | null,
  isOwner: boolean,
): boolean {
  return !isOwner && selectedProfile !== null && selectedProfile.id !== viewerSession.profile?.id;
}
