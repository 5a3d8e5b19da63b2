import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PendingLevel } from '@/core/vocabulary/enums';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useTheme } from '@/ui/theme/themes';

import type { ColumnProps } from '../mergeComparison';
import { Fact } from './Fact';

export function KeptMark({ isKept }: ColumnProps) {
  const { colors } = useTheme();
  const Icon = isKept ? CheckThickIcon : XThickIcon;
  return (
    <View accessibilityLabel={t(isKept ? 'profileKept' : 'mergedAndDeleted')} accessible>
      <Icon color={colors.semiMuted} size={18} />
    </View>
  );
}

export function SlugAndId({ profile }: ColumnProps) {
  const { colors } = useTheme();
  return <Fact color={colors.semiMuted}>{`${profile.slug} / ${profile.id}`}</Fact>;
}

export function HeadshotCell({ profile }: ColumnProps) {
  const { colors } = useTheme();
  return (
    <ProfileLink accessibilityLabel={profile.fullName} slug={profile.slug} style={styles.headshot}>
      {profile.headshotUuid ? (
        <CircleHeadshot profile={profile} size={60} />
      ) : (
        <View style={[styles.blank, { backgroundColor: colors.panel1 }]} />
      )}
    </ProfileLink>
  );
}

export function NameCell({ profile, destination, isKept }: ColumnProps) {
  return (
    <ProfileLink hitSlop={12} slug={profile.slug}>
      <Fact isLost={!isKept && profile.fullName !== destination.fullName} weight={700}>
        {profile.fullName}
      </Fact>
    </ProfileLink>
  );
}

export function StatusCell({ profile, adminInfo }: ColumnProps) {
  const { colors } = useTheme();
  const { admin } = adminInfo.session.profile;
  return (
    <View>
      <Fact>{t(profile.securityLevel >= PendingLevel ? 'claimed' : 'unclaimed')}</Fact>
      {admin?.locked ? <Fact color={colors.destructiveFg}>{t('locked')}</Fact> : null}
      {admin?.muted ? <Fact color={colors.warningBg}>{t('muted')}</Fact> : null}
    </View>
  );
}

export function CityCell({ profile, destination, isKept }: ColumnProps) {
  return <Fact isLost={!isKept && profile.cityName !== destination.cityName}>{profile.cityName}</Fact>;
}

export function SpecialtyCell({ profile, destination, isKept }: ColumnProps) {
  const { defaultSpecialtyName } = profile;
  return (
    <Fact isLost={!isKept && defaultSpecialtyName !== destination.defaultSpecialtyName}>
      {defaultSpecialtyName}
    </Fact>
  );
}

const styles = StyleSheet.create({
  headshot: { alignSelf: 'flex-start' },
  blank: { width: 50, height: 50, borderRadius: 25 },
});
