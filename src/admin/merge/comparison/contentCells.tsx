import { StyleSheet, View } from 'react-native';

import { ProfileModelDigitalsScroller } from '@/features/model-card/ProfileModelDigitalsScroller';
import { useTheme } from '@/ui/theme/themes';

import type { ColumnProps } from '../mergeComparison';
import { Fact } from './Fact';
import { ProfileWorkBrowser } from './ProfileWorkBrowser';

export function DigitalsCell({ profile, adminInfo }: ColumnProps) {
  const { colors } = useTheme();
  const { digitals } = adminInfo.session.detail;
  if (!digitals?.length) return <Fact />;
  return (
    <View style={[styles.digitals, { backgroundColor: colors.panel1 }]}>
      <ProfileModelDigitalsScroller
        digitals={digitals}
        forProfileSlug={profile.slug}
        isModerator={false}
        isOwner={false}
        itemWidth={100}
        onEdit={() => {}}
        paddingHorizontal={10}
      />
    </View>
  );
}

export function WorkCell({ profile, adminInfo }: ColumnProps) {
  const { detail, account } = adminInfo.session;
  return (
    <ProfileWorkBrowser
      privateWorkCount={account?.privateWorkCount ?? 0}
      profileSlug={profile.slug}
      publicWorkCount={detail.publicWorkCount ?? 0}
      workLimit={20}
    />
  );
}

const styles = StyleSheet.create({
  digitals: { paddingVertical: 10, borderRadius: 10, overflow: 'hidden' },
});
