import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Gradient } from '@/platform/Gradient';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { CommunityBand } from './CommunityBand';
import { HelpUsSection } from './HelpUsSection';
import { MissionHero } from './MissionHero';
import { OurValuesSection } from './OurValuesSection';
import { ProblemSection } from './ProblemSection';
import { Testimonials } from './Testimonials';
import { ThankYouSection } from './ThankYouSection';

/** Keeps what scrolls below the back button apart from it. */
const SHADE = ['rgba(0, 0, 0, 0.9)', 'rgba(0, 0, 0, 0)'] as const;

/** What we stand for, who is with us, and how a member can help. */
export function MissionScreen() {
  const { insets, subnavHeight } = useNavDimensions();
  const { top, bottom } = insets;
  const page = { title: t('mission'), contentGroup: 'marketing', eventType: 'viewedMissionPage' } as const;
  useTrackPageView(page, []);
  useSilenceInAppNotifications();

  return (
    <ScreenTheme navTransparent type="dark">
      <View style={styles.screen}>
        <Nav bg={darkColors.transparent} />
        <WindowScrollView contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}>
          <MissionHero />
          <ProblemSection />
          <OurValuesSection />
          <CommunityBand />
          <Testimonials />
          <HelpUsSection />
          <ThankYouSection />
          <View style={styles.end} />
        </WindowScrollView>
        <Gradient colors={SHADE} style={[styles.shade, { height: top + subnavHeight }]} />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  shade: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' },
  end: { height: 200 },
});
