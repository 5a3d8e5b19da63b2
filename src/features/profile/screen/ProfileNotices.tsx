import { useEffect, useEffectEvent, useState } from 'react';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { ApprovedLevel, RejectedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { ProfileApprovedModal } from '@/features/onboarding/ProfileApprovedModal';
import { SensitiveContentPolicyChecker } from '@/features/safety/sensitive-content/SensitiveContentPolicyChecker';
import { WebsiteShareModal } from '@/features/websites/share/WebsiteShareModal';
import { isProfileReviewUnseen, markProfileReviewSeen } from '@/member/limited/profileReviewNews';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { DarkTheme } from '@/ui/theme/themes';

import { ProfileReviewInfoModal } from '../notices/ProfileReviewInfoModal';
import { ProfileWorkAddedModal } from '../notices/ProfileWorkAddedModal';

const NOTICES = ['shareApproved', 'shareNew', 'reviewInfo', 'websiteLaunched'] as const;
type Notice = (typeof NOTICES)[number];

interface ProfileNoticesProps {
  readonly profile: Profile;
  readonly isOwner: boolean;
}

/** What the member should hear on this page: named by the route, or news of the own profile's review. */
export function ProfileNotices({ profile, isOwner }: ProfileNoticesProps) {
  const [notice, close] = useNotice(profile, isOwner);
  useSilenceInAppNotifications(notice !== null);

  return (
    <DarkTheme>
      {notice === 'shareApproved' ? <ProfileApprovedModal onClose={close} profile={profile} /> : null}
      {notice === 'shareNew' ? <ProfileWorkAddedModal onClose={close} profile={profile} /> : null}
      {notice === 'reviewInfo' ? <ProfileReviewInfoModal onClose={close} profile={profile} /> : null}
      {notice === 'websiteLaunched' ? (
        <WebsiteShareModal launch onClose={close} profile={profile} shareType="website" />
      ) : null}
      {notice === null && isOwner ? <SensitiveContentPolicyChecker /> : null}
    </DarkTheme>
  );
}

function useNotice(profile: Profile, isOwner: boolean): readonly [Notice | null, () => void] {
  const router = useRouter();
  const { modal } = useRouteParams();
  const session = useSession();
  const [notice, setNotice] = useState<Notice | null>(null);
  const viewer = isLoggedIn(session) ? session : null;
  const viewerLevel = viewer?.profile.securityLevel;
  // New photos alone don't bring a rejected profile back to the reviewers: its member has to hand it in again.
  const isOutdated = modal === 'reviewInfo' && viewerLevel === RejectedLevel;
  const wanted = isOutdated ? null : (NOTICES.find((name) => name === modal) ?? null);
  const hasOrg = Boolean(viewer && getDefaultOrgForRep(viewer.detail));

  const find = useEffectEvent(() =>
    findNotice({
      profileId: isOwner ? profile.id : null,
      isForApproved: viewerLevel === ApprovedLevel && !hasOrg, // who speaks for an organisation shares that
      wanted,
    }),
  );
  useEffect(() => {
    void find().then((found) =>
      // Good news comes before anything else.
      setNotice((open) => (found === 'shareApproved' ? found : (open ?? found))),
    );
  }, [wanted, profile.id, isOwner, viewerLevel, hasOrg]);

  const close = () => {
    setNotice(null);
    router.replaceParams({ modal: null });
  };
  return [notice, close];
}

/** A review of the own profile that nobody has heard of yet silences what the route names. */
async function findNotice(params: {
  /** Null for somebody else's profile. */
  readonly profileId: number | null;
  readonly isForApproved: boolean;
  readonly wanted: Notice | null;
}): Promise<Notice | null> {
  const { profileId, isForApproved, wanted } = params;
  if (profileId === null || !(await isProfileReviewUnseen(profileId))) return wanted;
  await markProfileReviewSeen();
  return isForApproved ? 'shareApproved' : null;
}
