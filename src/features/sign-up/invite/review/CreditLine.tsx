import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { Headshot } from '@/features/people/headshot/Headshot';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const SIZE = 50;

interface CreditLineProps {
  /** Who is credited; left out where nobody is. */
  readonly profile?: Profile;
  readonly title: string;
  readonly text: string;
  readonly children?: ReactNode;
}

/** Whether and for what the member is credited. */
export function CreditLine({ profile, title, text, children }: CreditLineProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {profile ? (
        <View style={styles.circle}>
          <Headshot profile={profile} size={SIZE} />
        </View>
      ) : (
        <CreditMissingHeadshot />
      )}
      <View style={styles.words}>
        <Text color={colors.fg} size={16} weight={600}>
          {title}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.3} size={14}>
          {text}
        </Text>
        {children}
      </View>
    </View>
  );
}

/** Stands for the member where there is no credit. */
export function CreditMissingHeadshot() {
  const { colors } = useTheme();
  return (
    <View style={[styles.circle, { backgroundColor: colors.panel2 }]}>
      <BlockIcon color={colors.muted} size={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: SIZE / 2,
  },
  words: { flex: 1, gap: 3 },
});
