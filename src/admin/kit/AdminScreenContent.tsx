import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Nav } from '@/ui/navigation/Nav';
import { lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme } from '@/ui/theme/themes';

import { AdminContent, AdminContentContainer } from './AdminContent';

interface AdminScreenContentProps {
  readonly title?: string;
  readonly children: ReactNode;
}

/** The frame of the staff's list pages. To other members it fails. */
export function AdminScreenContent({ title, children }: AdminScreenContentProps) {
  const session = useSession();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  if (isLoggedIn(session) && !isStaffAdmin(session)) throw new Error('Unauthorized');

  return (
    <ScreenTheme type="light">
      <View style={styles.screen}>
        <Nav />
        <View style={{ height: insets.top + topNavHeight + subnavHeight }} />
        <AdminContent>
          <AdminContentContainer>
            {title ? <AdminContentTitle>{title}</AdminContentTitle> : null}
            {children}
          </AdminContentContainer>
        </AdminContent>
        <View style={{ height: insets.bottom }} />
      </View>
    </ScreenTheme>
  );
}

export function AdminContentTitle({ children }: { readonly children: ReactNode }) {
  return (
    <Text accessibilityRole="header" size={20} style={styles.title} weight={600}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightColors.bg },
  title: { marginVertical: 20 },
});
