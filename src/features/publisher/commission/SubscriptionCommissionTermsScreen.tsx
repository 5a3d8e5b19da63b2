import { View } from 'react-native';

import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { readNumber, readText } from '@/navigation/readParams';
import { getPublisherDashboardRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { CommissionTermsHeading } from './CommissionTermsHeading';
import { SubscriptionCommissionTermsContent } from './SubscriptionCommissionTermsContent';

/** Where a magazine joins the commission program; it leads on to the magazine's dashboard. */
export function SubscriptionCommissionTermsScreen() {
  const params = useRouteParams();
  const [slug, categoryId] = [readText(params.slug), readNumber(params.catId)];
  const router = useRouter();
  const goOn = () => {
    if (slug) router.replace(getPublisherDashboardRoute({ slug, categoryId }));
  };

  return (
    <ScreenTheme type="light">
      <View style={{ flex: 1, backgroundColor: lightColors.bg }}>
        <Nav bg={lightColors.bg} />
        <WindowScrollView showsVerticalScrollIndicator={false}>
          <TopNavSpacer />
          <CommissionTermsHeading />
          <SubscriptionCommissionTermsContent onAgree={goOn} onDone={goOn} slug={slug} />
          <BottomNavSpacer nav={false} />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}
