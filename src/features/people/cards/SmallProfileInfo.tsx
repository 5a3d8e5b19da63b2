import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName, getShortCityName } from '@/domain/profile/profileNames';
import { getShortSpecialty } from '@/domain/specialties/specialties';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { CircleHeadshot } from '../headshot/CircleHeadshot';
import { NotableName } from './NotableName';

interface SmallProfileNameAndSpecialtyProps {
  readonly profile: Profile;
  readonly nameLines?: number;
  readonly showSpecialty?: boolean;
  readonly showCity?: boolean;
  readonly showId?: boolean;
  readonly colors: ThemeColors;
}

/** A profile in a corner: its headshot beside the name and specialty. */
export function SmallProfileInfo({
  profile,
  nameLines = 2,
  showCity,
  showId,
  colors,
}: Omit<SmallProfileNameAndSpecialtyProps, 'showSpecialty'>) {
  return (
    <View style={styles.row}>
      <CircleHeadshot profile={profile} size={38} />
      <View style={styles.words}>
        <SmallProfileNameAndSpecialty
          colors={colors}
          nameLines={nameLines}
          profile={profile}
          showCity={showCity}
          showId={showId}
        />
      </View>
    </View>
  );
}

export function SmallProfileNameAndSpecialty(props: SmallProfileNameAndSpecialtyProps) {
  const { profile, nameLines, showSpecialty = true, showCity, showId, colors } = props;
  const name = getCleanName(profile.fullName, profile.defaultSpecialtyName);
  // A name that is cut at its end would take the mark along.
  const isCut = nameLines === 1;
  const place = showCity && profile.cityName ? getShortCityName(profile.cityName) : null;

  return (
    <View>
      <View style={styles.name}>
        <Text color={colors.fg} numberOfLines={nameLines} size={12} style={styles.nameText} weight={600}>
          {isCut ? name : <NotableName color={colors.fg} name={name} notable={profile.notable} size={12} />}
          {showId ? ` (ID ${profile.id})` : null}
        </Text>
        {isCut && profile.notable ? (
          <View style={styles.notable}>
            <NotableIcon color={colors.fg} size={12} />
          </View>
        ) : null}
      </View>
      {showSpecialty ? (
        <Text color={colors.semiMuted} lineHeight={1.4} numberOfLines={1} size={12}>
          {getShortSpecialty(profile.defaultSpecialtyName)}
          {profile.securityLevel === UnclaimedLevel ? (
            <>
              {' · '}
              <Text color={colors.mutedText}>{t('unclaimed')}</Text>
            </>
          ) : place ? (
            ` · ${place}`
          ) : null}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1, paddingTop: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  nameText: { flexShrink: 1 },
  notable: { paddingTop: 1 },
});
