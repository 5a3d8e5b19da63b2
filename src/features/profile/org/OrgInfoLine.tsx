import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { getShortSpecialty } from '@/domain/specialties/specialties';
import {
  getProfileBadgeLabel,
  renderProfileSpecialtyContent,
} from '@/features/people/renderProfileSpecialtyContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { fitsIntoLine } from './orgRules';

const LINE_HEIGHT = 18;

/** An organisation's level, what it does and where. */
export function OrgInfoLine({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const { defaultSpecialtyName, notable, cityName } = profile;
  const specialty = getShortSpecialty(defaultSpecialtyName);
  const badgeLabel = getProfileBadgeLabel(profile);
  const { specialtyText, badgeText, badgeGradient } = renderProfileSpecialtyContent({
    specialty,
    badgeLabel,
    includeNotableBadge: notable,
    lineHeight: LINE_HEIGHT,
    colors,
  });
  const isOneLine = fitsIntoLine([specialty, badgeLabel, cityName]);

  return (
    <View style={isOneLine ? styles.line : styles.lines}>
      <View>
        <Text center lineHeight={LINE_HEIGHT} size={12}>
          {badgeText}
          {specialtyText}
        </Text>
        {badgeGradient}
      </View>
      {cityName ? (
        <Text
          center
          color={colors.mutedText}
          lineHeight={LINE_HEIGHT}
          size={12}
          style={styles.city}
          weight={500}
        >
          {isOneLine ? `\u00a0\u00a0\u00a0${cityName}` : cityName}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  lines: { alignItems: 'center', gap: 4 },
  city: { maxWidth: '100%' },
});
