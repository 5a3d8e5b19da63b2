import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRecord } from '@/core/errors';
import { isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { getCustomButtonLabel } from '@/domain/profile/profileButton';
import { WidthView } from '@/ui/controls/WidthView';

import { ProfileActionBar } from '../actions/ProfileActionBar';
import { ProfileMasthead } from '../masthead/ProfileMasthead';
import { ProfileMasthead2 } from '../masthead/ProfileMasthead2';
import { ProfileStatBar } from '../masthead/ProfileStatBar';
import type { ProfileDetailContentProps } from '../profileDetailContentProps';
import { PersonCollaborations } from './PersonCollaborations';
import { PersonNotices } from './PersonNotices';
import { ProfileDetailPersonMainBottomContent } from './ProfileDetailPersonMainBottomContent';
import { UnclaimedInfo } from './UnclaimedInfo';

interface PersonProfilePartProps extends Pick<
  ProfileDetailContentProps,
  'profile' | 'profileDetail' | 'profileSummary' | 'isOwner' | 'showSidebar' | 'onRefresh'
> {
  readonly followed: boolean | null;
  readonly customActionBar?: ReactNode;
  readonly selectedGenre: string | null;
  readonly onSelectGenre: (slug: string) => void;
}

/** Who a person is, and what the viewer can do about them. */
export function PersonProfilePart(props: PersonProfilePartProps) {
  const { profile, profileDetail, profileSummary, isOwner, followed } = props;
  const session = useSession();
  const isUnclaimed = profile.securityLevel === UnclaimedLevel;
  const isInviteRecipient = wasInvited(session, profile.id);
  const isWaiting = isOwner && !profileDetail;

  return (
    <>
      {isWaiting ? null : (
        <>
          <PersonHead {...props} />
          <PersonNotices
            isOwner={isOwner}
            onRefresh={props.onRefresh}
            profile={profile}
            profileDetail={profileDetail}
          />
          {isUnclaimed ? null : (
            <PersonCollaborations
              followed={followed}
              isOwner={isOwner}
              profile={profile}
              profileSummary={profileSummary}
            />
          )}
          <View style={styles.actions}>
            {props.customActionBar ??
              (isInviteRecipient ? null : (
                <ProfileActionBar
                  customButtonLabel={
                    profileDetail?.ctaButtonType
                      ? getCustomButtonLabel(profileDetail.ctaButtonType)
                      : undefined
                  }
                  isLoggedIn={isLoggedIn(session)}
                  isOwner={isOwner}
                  profile={profile}
                  profileDetail={profileDetail}
                />
              ))}
          </View>
        </>
      )}
      {isUnclaimed && !profile.blockStatus ? (
        <View style={styles.unclaimed}>
          <UnclaimedInfo
            isInviteRecipient={isInviteRecipient}
            onRefresh={props.onRefresh}
            profile={profile}
          />
        </View>
      ) : null}
      {profile.blockStatus ? null : (
        <WidthView>
          {(width) => (
            <ProfileDetailPersonMainBottomContent
              containerWidth={width}
              detail={profileDetail}
              followed={followed}
              isOwner={isOwner}
              onSelectGenre={props.onSelectGenre}
              profile={profile}
              selectedGenre={props.selectedGenre}
              session={session}
              showSidebar={props.showSidebar}
            />
          )}
        </WidthView>
      )}
    </>
  );
}

function PersonHead({ profile, profileDetail, profileSummary, isOwner, onRefresh }: PersonProfilePartProps) {
  const head = { profile, profileDetail, isOwner, onUpdateHeadshot: () => void onRefresh() };
  if (profile.securityLevel !== UnclaimedLevel) {
    return (
      <View style={styles.head}>
        <ProfileMasthead2 {...head} profileSummary={profileSummary} />
      </View>
    );
  }
  return (
    <>
      <ProfileMasthead {...head} />
      <ProfileStatBar
        detail={profileDetail}
        isOwner={isOwner}
        paddingVertical={20}
        profile={profile}
        summary={profileSummary}
      />
    </>
  );
}

/** A visitor may have come by an invitation to claim this very profile. */
function wasInvited(session: Session, profileId: number): boolean {
  if (isLoggedIn(session) || !isRecord(session.invite)) return false;
  const { recipients } = session.invite;
  return (
    Array.isArray(recipients) &&
    recipients.some(
      (recipient: unknown) =>
        isRecord(recipient) && isRecord(recipient.profile) && recipient.profile.id === profileId,
    )
  );
}

const styles = StyleSheet.create({
  head: { width: '100%', maxWidth: 450, alignSelf: 'center', paddingHorizontal: 15 },
  actions: { paddingTop: 15, paddingBottom: 20 },
  unclaimed: { paddingHorizontal: 15, paddingBottom: 20 },
});
