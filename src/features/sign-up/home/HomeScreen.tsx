import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { MEMBER_HEADSHOT_PROFILES } from '@/domain/profile/memberCounts';
import { useResumedSignup } from '@/features/auth/onboarding/useResumedSignup';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { ClaimLinkedProfile } from './ClaimLinkedProfile';
import { HomeTopContent } from './HomeTopContent';

/** Where everybody arrives who is not logged in. */
export function HomeScreen() {
  useTrackPageView({ title: t('home'), contentGroup: 'home', eventType: 'viewedHome' });
  useResumedSignup();
  const router = useRouter();
  const profileSlug = readText(useRouteParams().profileSlug);
  const isVisitor = !isLoggedIn(useSession());

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        <HomeTopContent headshotProfiles={MEMBER_HEADSHOT_PROFILES} />
        {profileSlug && isVisitor ? (
          <ClaimLinkedProfile
            onClose={() => router.replaceParams({ profileSlug: null })}
            slug={profileSlug}
          />
        ) : null}
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
