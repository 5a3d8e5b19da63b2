import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { getInstagramUsername } from '@/domain/links/contactLinks';
import type { Profile } from '@/domain/profile/profile';
import { getShortCityName } from '@/domain/profile/profileNames';
import { getShortSpecialty } from '@/domain/specialties/specialties';
import { LockIcon } from '@/ui/icons/LockIcon';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { CircleHeadshot } from '../headshot/CircleHeadshot';
import { Headshot } from '../headshot/Headshot';

const HEADSHOT_SIZE = 40;

/** A profile that may be less than whole: whatever it lacks stays out of the row. */
type FoundProfile = Pick<Profile, 'fullName'> & Partial<Profile>;

interface ProfileSearchResultProps {
  readonly profile: FoundProfile;
  readonly colors: Pick<ThemeColors, 'fg' | 'mutedText'>;
  /** In place of the specialty and the city. */
  readonly infoText?: string | null;
  /** In place of the profile's picture or logo. */
  readonly headshot?: ReactNode;
  readonly circleHeadshot?: boolean;
  readonly showInstagram?: boolean;
  readonly showUnclaimed?: boolean;
  readonly showSlug?: boolean;
}

/** What a list of found members shows of each. */
export function ProfileSearchResult(props: ProfileSearchResultProps) {
  const { profile, colors, circleHeadshot, showSlug } = props;
  const nameLines = useHasLargeText() ? 2 : 1;
  return (
    <View style={[styles.row, { gap: circleHeadshot ? 5 : 10 }]}>
      <View style={styles.headshot}>{props.headshot ?? <FoundHeadshot {...props} />}</View>
      <View style={styles.texts}>
        <View style={styles.nameLine}>
          <Text color={colors.fg} numberOfLines={nameLines} size={14} style={styles.name} weight={500}>
            {profile.fullName}
          </Text>
          {profile.notable ? <NotableIcon color={colors.fg} size={14} /> : null}
          {profile.admin?.locked ? <LockIcon color={colors.fg} size={14} /> : null}
          {showSlug && profile.slug ? (
            <Text color={colors.mutedText} numberOfLines={1} size={12} style={styles.name}>
              {`·  ${profile.slug}`}
            </Text>
          ) : null}
        </View>
        <InfoLine {...props} />
      </View>
    </View>
  );
}

function FoundHeadshot({ profile, circleHeadshot }: ProfileSearchResultProps) {
  if (!profile.slug) return null;
  const Picture = circleHeadshot ? CircleHeadshot : Headshot;
  return <Picture profile={profile as Profile} size={HEADSHOT_SIZE} />;
}

function InfoLine({ profile, colors, infoText, showInstagram, showUnclaimed }: ProfileSearchResultProps) {
  const { defaultSpecialtyName, instagramUrl, cityName } = profile;
  if (infoText || !defaultSpecialtyName) {
    return infoText ? (
      <Text color={colors.fg} numberOfLines={1} size={12}>
        {infoText}
      </Text>
    ) : null;
  }
  const level = getLevelLabel(profile);
  const isUnclaimed = profile.securityLevel === UnclaimedLevel;
  const place = isUnclaimed ? showUnclaimed && t('unclaimed') : cityName && getShortCityName(cityName);

  return (
    <Text color={colors.fg} numberOfLines={1} size={12}>
      {showInstagram && instagramUrl ? `@${getInstagramUsername(instagramUrl)} · ` : ''}
      {level === 'basic' ? null : <Text weight={500}>{`${level.toUpperCase()} `}</Text>}
      {getShortSpecialty(defaultSpecialtyName)}
      {place ? <Text color={colors.mutedText}>{` · ${place}`}</Text> : null}
    </Text>
  );
}

function getLevelLabel({ profileType, profileLevel = 'basic' }: FoundProfile): string {
  if (!profileType || profileLevel === 'basic') return 'basic';
  if (profileType === 'organization') return profileLevel === 'elite' ? 'elite' : 'premium';
  return profileLevel === 'founding' ? 'pro' : profileLevel;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  headshot: {
    width: HEADSHOT_SIZE,
    height: HEADSHOT_SIZE,
    borderRadius: HEADSHOT_SIZE / 2,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 2 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
