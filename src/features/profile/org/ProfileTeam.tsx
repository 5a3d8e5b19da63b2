import { StyleSheet, View } from 'react-native';

import type { ProfileRep } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { NotableName } from '@/features/people/cards/NotableName';
import { Headshot } from '@/features/people/headshot/Headshot';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The people of an organisation, in the order given. */
export function ProfileTeam({ publicReps }: { readonly publicReps: readonly ProfileRep[] }) {
  const { colors, isMobile } = useTheme();
  return (
    <View style={styles.team}>
      {publicReps.map(({ id, repProfile, title }) => (
        <ProfileLink key={id} slug={repProfile.slug} style={[styles.member, isMobile && styles.half]}>
          <View style={[styles.picture, { backgroundColor: colors.panel2 }]}>
            <Headshot profile={repProfile} size={80} />
          </View>
          <View style={styles.words}>
            <Text center color={colors.offFg} lineHeight={1.4} size={14} weight={600}>
              <NotableName name={getCleanName(repProfile.fullName)} notable={repProfile.notable} size={14} />
            </Text>
            {title ? (
              <Text center color={colors.mutedText} lineHeight={1.4} size={13}>
                {title}
              </Text>
            ) : null}
          </View>
        </ProfileLink>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  team: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 25 },
  member: { width: 150, alignItems: 'center', gap: 8, paddingHorizontal: 5 },
  half: { width: '50%' },
  // Only a name longer than any real one is cut.
  words: { maxWidth: '100%', overflow: 'hidden' },
  picture: { borderRadius: 40, overflow: 'hidden' },
});
