import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { parsePeriod } from './timePeriod';
import { WebsiteAnalyticsContent } from './WebsiteAnalyticsContent';

/** Who came to a member's website, and when. */
export function WebsiteAnalyticsScreen() {
  const viewer = useLoggedInSession();
  const router = useRouter();
  const params = useRouteParams();
  const slug = readText(params.slug) ?? viewer.profile.slug;
  useTrackPageView({
    title: t('websiteAnalytics'),
    contentGroup: 'website',
    eventType: 'viewedWebsiteAnalytics',
  });

  return (
    <ScreenTheme type="light">
      <View style={styles.screen}>
        <Nav
          backFallbackRoute={getSettingsRoute({ slug, section: 'website' })}
          bg={lightColors.bg}
          title={t('websiteAnalytics')}
        />
        <WindowScrollView>
          <TopNavSpacer />
          <WebsiteAnalyticsContent
            onChangePeriod={(period) => router.replaceParams({ ...params, period })}
            period={parsePeriod(params.period)}
            profileSlug={slug}
          />
          <BottomNavSpacer />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: lightColors.bg } });
