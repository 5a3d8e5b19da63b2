import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { getShortSpecialty } from '@/domain/specialties/specialties';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import {
  getProfileBadgeLabel,
  renderProfileSpecialtyContent,
} from '@/features/people/renderProfileSpecialtyContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const LINE_HEIGHT = 18;
/** Beyond it, the city goes below the specialty. */
const LONGEST_SPECIALTY = 20;

/** Which organisation it is, as far as others know it. */
export function UnclaimedOrgMasthead({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const { logoUuid, fullName, defaultSpecialtyName, notable, cityName } = profile;
  const specialty = getShortSpecialty(defaultSpecialtyName);
  const { specialtyText } = renderProfileSpecialtyContent({
    specialty,
    badgeLabel: getProfileBadgeLabel(profile),
    includeNotableBadge: notable,
    lineHeight: LINE_HEIGHT,
    colors,
  });

  return (
    <View style={styles.head}>
      {logoUuid ? (
        <OrgLogo
          align="bottom"
          maxHeight={48}
          maxWidth={220}
          name={fullName}
          tintColor={colors.semiMuted}
          uuid={logoUuid}
        />
      ) : (
        <Text accessibilityRole="header" center lineHeight={22} size={20} style={styles.name} weight={600}>
          {fullName.trim()}
        </Text>
      )}
      <Text center color={colors.mutedText} lineHeight={LINE_HEIGHT} size={12} weight={500}>
        {specialtyText}
        {cityName ? `${specialty.length > LONGEST_SPECIALTY ? '\n' : '\u00a0\u00a0\u00a0'}${cityName}` : ''}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  name: { maxWidth: 320 },
});
