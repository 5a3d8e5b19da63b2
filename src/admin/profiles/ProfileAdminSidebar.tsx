import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/features/profile/profile';
import { useAppInsets } from '@/platform/safeArea';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileAdminSidebarProps {
  /** Null while it is loading. */
  readonly profile: Profile | null;
  readonly onRefresh: () => Promise<void>;
  /** The screen. */
  readonly children: ReactNode;
}

/** What staff see and do with a profile while admin mode is on, beside its page. */
export function ProfileAdminSidebar({ profile, children }: ProfileAdminSidebarProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  return (
    <View style={styles.frame}>
      <View style={styles.screen}>{children}</View>
      <View style={{ padding: 10, paddingBottom: 10 + bottom, backgroundColor: colors.panel1 }}>
        <Text center color={colors.muted} size={12}>
          {profile ? `ID ${profile.id}. ` : ''}We are still building the staff tools for profiles.
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, screen: { flex: 1 } });
