import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { ClearButton } from '@/ui/controls/ClearButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useTheme } from '@/ui/theme/themes';

import { ProfileCardInfo } from '../cards/ProfileCardInfo';

interface SelectedProfileCardProps {
  readonly profile: Profile;
  readonly onClear: () => void;
}

/** Stands on top of the field that finds another profile. */
export function SelectedProfileCard({ profile, onClear }: SelectedProfileCardProps) {
  return (
    <CardFrame>
      <ProfileLink accessibilityLabel={profile.fullName} slug={profile.slug} style={styles.link}>
        <ProfileCardInfo infoSize={13} nameSize={15} profile={profile} />
      </ProfileLink>
      <View style={styles.clear}>
        <ClearButton onPress={onClear} size={14} />
      </View>
    </CardFrame>
  );
}

export function SelectedProfilePlaceholder() {
  const { colors } = useTheme();
  const backgroundColor = colors.panel1;
  return (
    <CardFrame>
      <View style={styles.headshotArea}>
        <View style={[styles.headshot, { backgroundColor }]}>
          <Spinner2 size={16} />
        </View>
      </View>
      <View style={styles.bars}>
        <View style={{ width: 100, height: 12, backgroundColor }} />
        <View style={{ width: 70, height: 10, backgroundColor }} />
      </View>
    </CardFrame>
  );
}

function CardFrame({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  return <View style={[styles.card, { borderColor: colors.divider }]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    paddingRight: 5,
    paddingLeft: 5,
    borderWidth: 1,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  link: { flex: 1 },
  clear: { width: 30, alignItems: 'center' },
  headshotArea: { width: 40, alignItems: 'center' },
  headshot: { width: 33, height: 33, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  bars: { gap: 6, marginLeft: 8 },
});
