import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { useTheme } from '@/ui/theme/themes';

import { Headshot } from '../headshot/Headshot';
import { ProfileSearchResult } from './ProfileSearchResult';

interface ProfileOptionProps {
  /** Somebody without a profile has their name only. */
  readonly profile: Profile | Pick<Profile, 'fullName'>;
  /** In place of the specialty and the city. */
  readonly infoText?: string;
  readonly showInstagram?: boolean;
  readonly showSlug?: boolean;
  readonly highlighted?: boolean;
}

/** One of the people whom a name may mean. */
export function ProfileOption({ profile, highlighted, ...resultProps }: ProfileOptionProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.option, highlighted && { backgroundColor: colors.menuItemSelectedBg }]}>
      <ProfileSearchResult
        {...resultProps}
        colors={colors}
        headshot={'id' in profile ? <Headshot profile={profile} size={40} /> : <NewPersonMark />}
        profile={profile}
      />
    </View>
  );
}

function NewPersonMark() {
  const { colors } = useTheme();
  return (
    <View style={[styles.mark, { backgroundColor: colors.invertedBg }]}>
      <PlusThinIcon color={colors.invertedFg} size={16} />
    </View>
  );
}

const styles = StyleSheet.create({
  option: { padding: 8, borderRadius: 8 },
  mark: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
