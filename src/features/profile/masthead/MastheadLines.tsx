import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { getShortSpecialty } from '@/domain/specialties/specialties';
import { NotableName } from '@/features/people/cards/NotableName';
import { AttentionIcon } from '@/ui/icons/AttentionIcon';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface MastheadLinesProps {
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null | undefined;
  readonly center?: boolean;
}

/** Who a person is: the name, the trade and the city, and who stands behind them. */
export function MastheadLines({ profile, profileDetail, center }: MastheadLinesProps) {
  const { colors } = useTheme();
  const { fullName, notable, defaultSpecialtyName, cityName, agencies } = profile;
  const parentName = profileDetail?.managedByParentName;

  return (
    <View style={[styles.lines, center && styles.centered]}>
      <Text accessibilityRole="header" center={center} lineHeight={22} size={20} weight={600}>
        <NotableName name={fullName.trim()} notable={notable} size={16} />
      </Text>
      <Text center={center} color={center ? colors.semiMuted : colors.fg} lineHeight={18} size={13}>
        {[getShortSpecialty(defaultSpecialtyName), cityName].filter(Boolean).join('\u00a0 ·\u00a0 ')}
      </Text>
      {agencies?.length ? (
        <Text center={center} color={colors.semiMuted} lineHeight={18} size={13}>
          {`${t('representedBy')} `}
          {agencies.map((agency, index) => (
            <Text key={agency.slug}>
              {index > 0 ? ', ' : ''}
              <TextLink color={colors.fg} params={{ slug: agency.slug }} routeName="profile" weight={500}>
                {getCleanName(agency.fullName, null, 'agency')}
              </TextLink>
            </Text>
          ))}
        </Text>
      ) : null}
      {parentName ? (
        <View style={styles.note}>
          <AttentionIcon color={colors.semiMuted} size={13} />
          <Text color={colors.semiMuted} size={12} style={styles.noteText} weight={500}>
            {t('managedByParent', { parentName })}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { paddingTop: 10, gap: 3 },
  centered: { alignItems: 'center' },
  note: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingTop: 5 },
  noteText: { flexShrink: 1 },
});
