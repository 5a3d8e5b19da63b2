import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CircleHeadshot } from '../headshot/CircleHeadshot';
import { OrgLogo } from '../headshot/OrgLogo';
import { UnverifiedHeadshot } from '../headshot/UnverifiedHeadshot';
import { getLevelLabel, ProfileNameAndInfo, type ProfileNameAndInfoProps } from './ProfileNameAndInfo';

export interface ProfileCardInfoProps extends ProfileNameAndInfoProps {
  readonly hideRing?: boolean;
  readonly headshotSize?: number;
  /** `false` gives an organisation its name and picture, like anyone else. */
  readonly showLogo?: boolean;
  readonly logoWidth?: number;
  readonly logoHeight?: number;
  /** Stands below the name and what follows it. */
  readonly customInfo?: ReactNode;
}

/** A profile's picture beside its name; an organisation's logo stands for both. */
export function ProfileCardInfo(props: ProfileCardInfoProps) {
  const { profile, headshotSize = 48, hideRing, showUnclaimedAsUnverified, customInfo } = props;
  const hasLogo = profile.profileType === 'organization' && profile.logoUuid && props.showLogo !== false;
  if (hasLogo) return <LogoInfo {...props} />;

  const isUnverified = showUnclaimedAsUnverified && profile.securityLevel === UnclaimedLevel;
  return (
    <View style={[styles.row, { gap: 8 }]}>
      {isUnverified ? (
        <UnverifiedHeadshot size={headshotSize} />
      ) : (
        <CircleHeadshot
          hideRing={hideRing ?? profile.profileLevel === 'basic'}
          profile={profile}
          size={headshotSize}
        />
      )}
      <View style={styles.info}>
        <ProfileNameAndInfo {...props} />
        {customInfo}
      </View>
    </View>
  );
}

function LogoInfo(props: ProfileCardInfoProps) {
  const { profile, logoWidth = 100, logoHeight = 48, nameSize = 14, nameSuffix, hideSpecialty } = props;
  const { colors, theme } = useTheme();
  return (
    <View style={styles.row}>
      <OrgLogo
        align="left"
        maxHeight={logoHeight}
        maxWidth={logoWidth}
        name={profile.fullName}
        tintColor={theme === 'light' ? colors.offFg : undefined}
        uuid={profile.logoUuid}
      />
      <View style={styles.info}>
        <View style={styles.besideLogo}>
          {nameSuffix}
          {profile.profileLevel === 'basic' || hideSpecialty ? null : (
            <View style={styles.level}>
              <Text
                color={colors.mutedText}
                numberOfLines={logoHeight < 40 ? 1 : 3} // a phone has little room between logo and buttons
                size={nameSuffix ? nameSize - 1 : nameSize}
                style={styles.levelText}
              >
                {[getLevelLabel(profile).toUpperCase(), profile.defaultSpecialtyName].join(' ')}
              </Text>
              {profile.notable ? <NotableIcon color={colors.muted} size={nameSize - 2} /> : null}
            </View>
          )}
        </View>
        {props.customInfo}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  info: { flexShrink: 1 }, // with "flex" a phone gives it no width where the row is only as wide as its words
  besideLogo: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // As far from the logo as a suffix, which brings its own blanks: the two may stand below each other.
  level: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1, paddingLeft: 16 },
  levelText: { flexShrink: 1 },
});
