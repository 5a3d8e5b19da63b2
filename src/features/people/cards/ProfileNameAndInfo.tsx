import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getShortSubscriptionPlanName } from '@/domain/profile/profileLevels';
import { formatAgencyName, getShortCityName } from '@/domain/profile/profileNames';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { getShortSpecialty } from '@/domain/specialties/specialties';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { NotableName } from './NotableName';

const LONGEST_NAME = 80;

export interface ProfileNameAndInfoProps {
  readonly profile: Profile;
  readonly nameSize?: number;
  readonly infoSize?: number;
  readonly nameSuffix?: ReactNode;
  /** In place of the profile's own. */
  readonly specialtyName?: string | null;
  readonly nameLineLimit?: number;
  readonly specialtyLineLimit?: number;
  readonly hideSpecialty?: boolean;
  readonly hideAgency?: boolean;
  readonly hideCity?: boolean;
  readonly showSlug?: boolean;
  readonly showUnclaimedAsUnverified?: boolean;
  readonly showInstagramFollowerCount?: boolean;
}

/** Who somebody is, in two lines. */
export function ProfileNameAndInfo(props: ProfileNameAndInfoProps) {
  const { profile, nameSize = 14, nameSuffix, nameLineLimit, showSlug } = props;
  const { colors } = useTheme();
  const name = profile.fullName.slice(0, LONGEST_NAME).trim();
  // A name that is cut at its end would take the mark along.
  const isCut = nameLineLimit === 1;

  return (
    <View style={styles.lines}>
      <View style={[styles.line, Boolean(nameSuffix) && styles.wrapping]}>
        <View style={[styles.line, styles.name]}>
          <Text
            color={colors.fg}
            lineHeight={1.2}
            numberOfLines={nameLineLimit}
            size={nameSize}
            style={styles.name}
            weight={600}
          >
            {isCut ? name : <NotableName name={name} notable={profile.notable} size={nameSize} />}
          </Text>
          {hasLeftPelgra(profile) ? <LockIcon color={colors.muted} size={nameSize} /> : null}
          {isCut && profile.notable ? <NotableIcon color={colors.fg} size={nameSize} /> : null}
        </View>
        {nameSuffix}
        {showSlug && profile.slug ? (
          <Text color={colors.mutedText} numberOfLines={1} size={nameSize - 2} style={styles.name}>
            {`·  ${profile.slug}`}
          </Text>
        ) : null}
      </View>
      {props.hideSpecialty ? null : <InfoLine {...props} />}
    </View>
  );
}

function InfoLine(props: ProfileNameAndInfoProps) {
  const { profile, infoSize = 12, showInstagramFollowerCount } = props;
  const { colors } = useTheme();
  const followerCount = showInstagramFollowerCount ? (profile.social?.instagramFollowerCount ?? 0) : 0;
  const agencies = props.hideAgency ? null : formatAgencyName(profile.agencies);

  return (
    <View style={styles.line}>
      {followerCount > 0 ? <InstagramIcon color={colors.semiMuted} size={12} /> : null}
      <View style={styles.info}>
        <View style={[styles.pieces, !props.specialtyLineLimit && styles.mayWrap]}>
          <Text
            color={colors.semiMuted}
            numberOfLines={props.specialtyLineLimit}
            size={infoSize}
            style={styles.trade}
          >
            {followerCount > 0 ? `${formatCount(followerCount, { cleaner: true })} · ` : ''}
            {profile.profileLevel === 'basic' ? null : (
              <Text weight={500}>{`${getLevelLabel(profile).toUpperCase()} `}</Text>
            )}
            {props.specialtyName || getShortSpecialty(profile.defaultSpecialtyName)}
            {agencies ? ` @ ${agencies}` : ''}
          </Text>
          <Place {...props} infoSize={infoSize} />
        </View>
      </View>
    </View>
  );
}

/** The city behind a dot. Where it starts a line of its own, the dot is out of sight. */
function Place(props: ProfileNameAndInfoProps) {
  const { profile, infoSize, hideCity, showUnclaimedAsUnverified, specialtyLineLimit } = props;
  const { colors } = useTheme();
  const isUnclaimed = profile.securityLevel === UnclaimedLevel;
  const isUnverified = isUnclaimed && showUnclaimedAsUnverified;
  const city = profile.cityName && !hideCity ? getShortCityName(profile.cityName) : null;
  const text = isUnverified ? t('unverified') : isUnclaimed ? t('unclaimed') : city;
  if (!text) return null;

  return (
    <View style={[styles.place, specialtyLineLimit === 1 && styles.wholePlace]}>
      <Text center color={colors.mutedText} size={infoSize} style={styles.dot}>
        ·
      </Text>
      <Text
        color={isUnverified ? colors.unverifiedGradStart : colors.mutedText}
        numberOfLines={specialtyLineLimit}
        size={infoSize}
        style={styles.name}
      >
        {text}
      </Text>
    </View>
  );
}

export function getLevelLabel({ profileLevel, profileType }: Pick<Profile, 'profileLevel' | 'profileType'>) {
  return getShortSubscriptionPlanName(profileLevel, profileType);
}

const DOT_WIDTH = 10;

const styles = StyleSheet.create({
  lines: { flexShrink: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  wrapping: { flexWrap: 'wrap', columnGap: 8 },
  name: { flexShrink: 1 },
  info: { flexShrink: 1, overflow: 'hidden' },
  pieces: { flexDirection: 'row', marginLeft: -DOT_WIDTH },
  mayWrap: { flexWrap: 'wrap' },
  trade: { flexShrink: 1, marginLeft: DOT_WIDTH },
  place: { flexShrink: 1, flexDirection: 'row' },
  wholePlace: { flexShrink: 0 }, // of two that are cut, neither can be read
  dot: { flexShrink: 0, width: DOT_WIDTH },
});
