import { StyleSheet, View } from 'react-native';

import { isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { SubmittedLevel, UnclaimedLevel } from '@/core/vocabulary/enums';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { isOrgRep } from '@/domain/profile/profileRules';
import { CompleteProfileChecklist } from '@/features/onboarding/CompleteProfileChecklist';
import { shouldShowCompleteProfileChecklist } from '@/features/onboarding/profileChecklist';
import { SlideIn } from '@/ui/theme/SlideIn';
import { LightTheme } from '@/ui/theme/themes';

import { AgencyRosterReviewBox } from './AgencyRosterReviewBox';
import { NewMemberStatus } from './NewMemberStatus';

interface PersonNoticesProps {
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null;
  readonly isOwner: boolean;
  readonly onRefresh: () => Promise<void>;
}

/** What the owner, staff, an agency or other members should know or do about a profile. */
export function PersonNotices(props: PersonNoticesProps) {
  const { profile, onRefresh } = props;
  const viewerSession = useSession();
  return (
    <>
      {isLoggedIn(viewerSession) && isOrgRep(viewerSession, 'agency') ? (
        <LightTheme>
          <AgencyRosterReviewBox
            onRefresh={onRefresh}
            profile={profile}
            style={styles.notice}
            viewerSession={viewerSession}
          />
        </LightTheme>
      ) : null}
      <ReviewNotice {...props} />
    </>
  );
}

function ReviewNotice(props: PersonNoticesProps) {
  const { profile, profileDetail, isOwner, onRefresh } = props;
  const viewerSession = useSession();
  const mayComplete = isOwner || (isStaffAdmin(viewerSession) && profile.securityLevel !== UnclaimedLevel);
  // With a record of the profile's own, the list is about the profile and not about who looks at it.
  const session: Session =
    profileDetail && profile.account
      ? { profile, detail: profileDetail, account: profile.account }
      : viewerSession;

  if (mayComplete && isLoggedIn(session) && shouldShowCompleteProfileChecklist(session)) {
    return (
      <View style={styles.notice}>
        <CompleteProfileChecklist onRefresh={onRefresh} session={session} />
      </View>
    );
  }
  if (isOwner || !isLoggedIn(viewerSession) || profile.securityLevel !== SubmittedLevel) return null;
  return (
    <SlideIn delay={200} style={styles.notice}>
      <NewMemberStatus profile={profile} />
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  notice: { width: '100%', maxWidth: 450, alignSelf: 'center', paddingHorizontal: 15, paddingTop: 20 },
});
