import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { MEMBER_HEADSHOT_PROFILES } from '@/domain/profile/memberCounts';
import { useResumedSignup } from '@/features/auth/onboarding/useResumedSignup';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { HomeTopContent } from './HomeTopContent';

/** Where everybody arrives who is not logged in. */
export function HomeScreen() {
  useTrackPageView({ title: t('home'), contentGroup: 'home', eventType: 'viewedHome' });
  useResumedSignup();

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        <HomeTopContent headshotProfiles={MEMBER_HEADSHOT_PROFILES} />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
