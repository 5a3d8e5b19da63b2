import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { ProfileAdminStatusBadge } from '@/features/profile/masthead/ProfileAdminStatusBadge';
import { OrgInfoLine } from '@/features/profile/org/OrgInfoLine';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';

interface OrgMastheadProps {
  readonly org: Profile;
  /** Gives all of the logo one colour. */
  readonly tintColor?: string;
  readonly logoWidth?: number;
}

/** Whose call or publication it is. */
export function OrgMasthead({ org, tintColor, logoWidth = 220 }: OrgMastheadProps) {
  const height = (logoWidth * 3) / 11;
  return (
    <View style={styles.masthead}>
      <ProfileLink accessibilityLabel={org.fullName} hitSlop={4} slug={org.slug}>
        <View style={[styles.logo, { width: logoWidth, minHeight: height }]}>
          {org.logoUuid ? (
            <OrgLogo
              align="bottom"
              maxHeight={height}
              maxWidth={logoWidth}
              name={org.fullName}
              tintColor={tintColor}
              uuid={org.logoUuid}
            />
          ) : (
            <Text center lineHeight={22} size={20} weight={600}>
              {org.fullName.trim()}
            </Text>
          )}
        </View>
      </ProfileLink>
      <ProfileAdminStatusBadge profile={org} />
      {isPelgraOrgProfile(org) ? null : (
        <View style={styles.info}>
          <OrgInfoLine profile={org} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  masthead: { alignItems: 'center' },
  logo: { alignItems: 'center', justifyContent: 'flex-end' },
  info: { paddingTop: 12, paddingHorizontal: 20 },
});
