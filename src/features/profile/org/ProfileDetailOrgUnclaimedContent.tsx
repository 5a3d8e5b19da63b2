import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { isRep } from '@/domain/profile/permissions';
import {
  ProfileDetailSwitcher,
  shouldShowProfileSwitcher,
} from '@/features/people/switcher/ProfileDetailSwitcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { WidthView } from '@/ui/controls/WidthView';
import { useTheme } from '@/ui/theme/themes';

import { ProfileActionBar } from '../actions/ProfileActionBar';
import { ProfileDetailLayout } from '../layout/ProfileDetailLayout';
import { ProfileStatBar } from '../masthead/ProfileStatBar';
import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { ClaimOrgBox } from './ClaimOrgBox';
import { OrgAbout } from './OrgAbout';
import { OrgSection } from './OrgSection';
import { ProfileDetailOrgUnclaimedWorkContent } from './ProfileDetailOrgUnclaimedWorkContent';
import { UnclaimedOrgMasthead } from './UnclaimedOrgMasthead';

interface ProfileDetailOrgUnclaimedContentProps extends ProfileDetailBodyProps {
  /** A web page needs it; the app measures. */
  readonly forceNativeLayout?: boolean;
}

/** The page of an organisation that others added, until its owner takes it over. */
export function ProfileDetailOrgUnclaimedContent(props: ProfileDetailOrgUnclaimedContentProps) {
  const { session, profile, isOwner } = props;
  const { colors } = useTheme();
  const { height } = useWindowDimensions();
  const { insets, topNavHeight } = useNavDimensions();
  const showingSwitcher = shouldShowProfileSwitcher({ isOwner, viewerSession: session });

  return (
    <View style={{ paddingTop: insets.top + topNavHeight, backgroundColor: colors.panel1 }}>
      {showingSwitcher ? (
        <ProfileDetailSwitcher
          isOwner={isRep(session, profile)}
          selectedProfile={profile}
          viewerSession={session}
        />
      ) : null}
      <ProfileDetailLayout
        forceNative={props.forceNativeLayout}
        isUnclaimed
        profileContent={<UnclaimedOrgPart {...props} />}
        showingSwitcher={showingSwitcher}
        workContent={
          <WidthView>
            {(width) => (
              <ProfileDetailOrgUnclaimedWorkContent
                {...props}
                containerHeight={height}
                containerWidth={width}
              />
            )}
          </WidthView>
        }
      />
    </View>
  );
}

function UnclaimedOrgPart(props: ProfileDetailOrgUnclaimedContentProps) {
  const { session, profile, profileDetail, profileSummary, isOwner } = props;
  return (
    <View style={styles.part}>
      <UnclaimedOrgMasthead profile={profile} />
      <ProfileStatBar detail={profileDetail} isOwner={isOwner} profile={profile} summary={profileSummary} />
      <View style={styles.actions}>
        <ProfileActionBar
          isLoggedIn={isLoggedIn(session)}
          isOwner={isOwner}
          profile={profile}
          profileDetail={profileDetail}
        />
      </View>
      {profile.blockStatus ? null : (
        <>
          <View style={styles.claim}>
            <ClaimOrgBox profile={profile} />
          </View>
          <UnclaimedOrgAbout {...props} />
        </>
      )}
    </View>
  );
}

function UnclaimedOrgAbout({ profile, profileDetail, orgData }: ProfileDetailOrgUnclaimedContentProps) {
  if (!orgData || !profileDetail) {
    return (
      <View style={styles.loading}>
        <Spinner2 timeout={500} />
      </View>
    );
  }
  return (
    <View style={styles.about}>
      <OrgSection title={`${t('about')} ${profile.fullName.trim()}`}>
        <OrgAbout detail={profileDetail} followed={null} isOwner={false} profile={profile} />
      </OrgSection>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { paddingTop: 40 },
  actions: { paddingBottom: 20 },
  claim: { paddingHorizontal: 15, paddingBottom: 40 },
  loading: { height: 150, alignItems: 'center', justifyContent: 'center' },
  about: { maxWidth: 630, paddingHorizontal: 15, paddingBottom: 20 },
});
