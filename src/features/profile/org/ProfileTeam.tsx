import { StyleSheet, View } from 'react-native';

import { ProfileLink } from '@/app/ProfileLink';
import { getCleanName } from '@/domain/profileNames';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Headshot } from '../Headshot';
import type { ProfileRep } from '../profile';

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
          <View>
            <View style={styles.name}>
              <Text center color={colors.offFg} lineHeight={1.4} size={14} style={styles.words} weight={600}>
                {getCleanName(repProfile.fullName)}
              </Text>
              {repProfile.notable ? <NotableIcon color={colors.fg} size={14} /> : null}
            </View>
            {title ? (
              <Text center color={colors.muted} lineHeight={1.4} size={13}>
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
  picture: { borderRadius: 40, overflow: 'hidden' },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  words: { flexShrink: 1 },
});
