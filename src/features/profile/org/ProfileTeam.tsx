import { StyleSheet, View } from 'react-native';

import { getCleanName } from '@/domain/profile/profileNames';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Headshot } from '../headshot/Headshot';
import type { Profile, ProfileRep } from '../profile';

const NOTABLE_SIZE = 14;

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
              <MemberName profile={repProfile} />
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

function MemberName({ profile: { fullName, notable } }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const name = getCleanName(fullName);
  if (!notable) return name;

  const lastWordAt = name.lastIndexOf(' ') + 1;
  return (
    <>
      {name.slice(0, lastWordAt)}
      {/* The mark never stands in a line of its own. */}
      <Text numberOfLines={1}>
        {`${name.slice(lastWordAt)}\u00a0`}
        <View style={styles.notable}>
          <NotableIcon color={colors.fg} size={NOTABLE_SIZE} />
        </View>
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  team: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 25 },
  member: { width: 150, alignItems: 'center', gap: 8, paddingHorizontal: 5 },
  half: { width: '50%' },
  // Only a name longer than any real one is cut.
  words: { maxWidth: '100%', overflow: 'hidden' },
  picture: { borderRadius: 40, overflow: 'hidden' },
  notable: { width: NOTABLE_SIZE, height: NOTABLE_SIZE, transform: [{ translateY: 2 }] },
});
