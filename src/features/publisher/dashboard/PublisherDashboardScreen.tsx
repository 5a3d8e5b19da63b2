import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getCleanName } from '@/domain/profile/profileNames';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppInsets } from '@/platform/safeArea';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { PublisherDashboardPlaceholderContent } from './PublisherDashboardPlaceholderContent';

/** What a magazine received, and what it asks for. */
export function PublisherDashboardScreen() {
  const slug = readText(useRouteParams().slug);
  const session = useSession();
  const { top, bottom } = useAppInsets();
  const reps = isLoggedIn(session) ? session.detail.managedReps : null;
  const org = reps?.find(({ managedProfile }) => managedProfile.slug === slug)?.managedProfile;

  return (
    <ScreenTheme type="dark">
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
        <Nav title={org ? getCleanName(org.fullName, org.defaultSpecialtyName) : null} />
        <PublisherDashboardPlaceholderContent />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
