import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { ProSetupContent } from './ProSetupContent';

/** Walks a member through what their website is built from, one screen for each step. */
export function ProSetupScreen() {
  const isMember = isLoggedIn(useSession());
  const router = useRouter();
  useEffect(() => {
    if (!isMember) router.replace(getStartRoute({ target: '/pro-setup' }));
  }, [isMember, router]);

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        <ProSetupContent />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
