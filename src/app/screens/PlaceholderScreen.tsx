import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsMember } from '@/app/useIsMember';
import { MobileSubnavIcons } from '@/features/notifications/counts/MobileSubnavIcons';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { useRoute } from '@/navigation/useRouteParams';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme } from '@/ui/theme/themes';

import { getScreenRoute } from './routes';
import { screenLoaders } from './screens';

const TABS = ['feed-screen', 'discover', 'jobs', 'get-published', 'menu'];

/** Stands where a screen is still to come, and says what it will be. */
export function PlaceholderScreen() {
  const { name, params } = useRoute();
  const loader = screenLoaders[getScreenRoute(name)!.screen];
  if (typeof loader === 'function') return null; // it came while the app was running
  const { title, promise } = loader;

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        {TABS.includes(name) ? <TabHeader title={title} /> : <StackHeader title={title} />}
        <View style={styles.content}>
          <PelgraBurst height={56} width={56} />
          <Text center lineHeight={1.4} size={16} weight={500}>
            {promise}
          </Text>
          <Text center color={darkColors.muted} size={14}>
            We are still building this page.
          </Text>
          {__DEV__ ? (
            <Text center color={darkColors.muted} size={12}>{`${name} ${JSON.stringify(params ?? {})}`}</Text>
          ) : null}
        </View>
        <BottomNavSpacer />
      </View>
    </ScreenTheme>
  );
}

function TabHeader({ title }: { readonly title: ReactNode }) {
  return (
    <>
      <TopNavSpacer subnav={false} />
      <View style={styles.header}>
        <Text accessibilityRole="header" size={24} weight={600}>
          {title}
        </Text>
        <MobileSubnavIcons />
      </View>
    </>
  );
}

function StackHeader({ title }: { readonly title: ReactNode }) {
  const firstRoute = useIsMember() ? 'root' : 'home';
  const isFirst = useRoute().name === firstRoute;
  return (
    <>
      <TopNavSpacer />
      <Nav backFallbackRoute={isFirst ? null : { routeName: firstRoute }} title={title} />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingLeft: 20,
    paddingRight: 5,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 40 },
});
