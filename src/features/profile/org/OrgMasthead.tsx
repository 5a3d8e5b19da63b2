import { StyleSheet, View } from 'react-native';

import { ApprovedLevel, PendingLevel } from '@/core/vocabulary/enums';
import { isRep } from '@/domain/profile/permissions';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { ProfileDetailSwitcher } from '@/features/people/switcher/ProfileDetailSwitcher';
import { LimitedMemberBadge } from '@/member/limited/LimitedMemberBadge';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProfileAdminStatusBadge } from '../masthead/ProfileAdminStatusBadge';
import { ProfileStatBar } from '../masthead/ProfileStatBar';
import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { OrgInfoLine } from './OrgInfoLine';

interface OrgMastheadProps extends Pick<
  ProfileDetailBodyProps,
  'session' | 'profile' | 'profileDetail' | 'profileSummary' | 'isOwner'
> {
  readonly hasHero: boolean;
}

/** Which organisation it is. Those with a level of their own stand large. */
export function OrgMasthead(props: OrgMastheadProps) {
  const { session, profile, profileDetail, profileSummary, isOwner, hasHero } = props;
  const { subnavHeight } = useNavDimensions();
  const isPelgra = isPelgraOrgProfile(profile);
  const isLarge = profile.profileLevel !== 'basic' || isPelgra;
  const switcherRoom = subnavHeight + (isLarge ? 20 : 0);

  return (
    <>
      {hasHero ? <View style={styles.hero} /> : <View style={{ height: switcherRoom }} />}
      <View style={styles.switcher}>
        <ProfileDetailSwitcher
          isOwner={isRep(session, profile)}
          selectedProfile={profile}
          viewerSession={session}
        />
      </View>
      <OrgName isLarge={isLarge} profile={profile} />
      <ProfileAdminStatusBadge profile={profile} />
      {isPelgra ? null : (
        <View style={[styles.info, { paddingTop: profile.logoUuid && isLarge ? 20 : 10 }]}>
          <OrgInfoLine profile={profile} />
        </View>
      )}
      {profile.securityLevel < ApprovedLevel ? (
        <View style={styles.limited}>
          <LimitedMemberBadge isBusiness isOwner={isOwner && profile.securityLevel === PendingLevel} />
        </View>
      ) : null}
      {isPelgra ? (
        <View style={styles.noStats} />
      ) : (
        <ProfileStatBar detail={profileDetail} isOwner={isOwner} profile={profile} summary={profileSummary} />
      )}
    </>
  );
}

/** A name that runs over three lines at the full size. */
const LONG_NAME = 50;

interface OrgNameProps extends Pick<OrgMastheadProps, 'profile'> {
  readonly isLarge: boolean;
}

function OrgName({ profile, isLarge }: OrgNameProps) {
  const { colors } = useTheme();
  const { logoUuid, fullName } = profile;
  if (!logoUuid) {
    return (
      <View style={styles.name}>
        <Text
          accessibilityRole="header"
          center
          lineHeight={1.2}
          size={fullName.length > LONG_NAME ? 20 : 28}
          weight={600}
        >
          {fullName.trim()}
        </Text>
      </View>
    );
  }
  return (
    <View accessibilityLabel={fullName} accessibilityRole="header" accessible style={styles.logo}>
      <OrgLogo
        align="bottom"
        maxHeight={isLarge ? 120 : 48}
        maxWidth={isLarge ? 320 : 220}
        name={fullName}
        style={styles.logoBox}
        tintColor={isLarge ? undefined : colors.semiMuted}
        uuid={logoUuid}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { width: '100%', aspectRatio: 4 },
  switcher: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, pointerEvents: 'box-none' },
  name: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingTop: 20, paddingHorizontal: 20 },
  logo: { alignItems: 'center', paddingHorizontal: 20 },
  logoBox: { maxWidth: '100%' },
  info: { paddingHorizontal: 20 },
  limited: { alignItems: 'center', paddingTop: 15 },
  noStats: { height: 30 },
});
