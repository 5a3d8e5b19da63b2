import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { MEMBER_HEADSHOT_PROFILES } from '@/domain/profile/memberCounts';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { useResumedSignup } from '@/features/auth/onboarding/useResumedSignup';
import { ClaimProfileModal } from '@/features/profile-edit/ownership/ClaimProfileModal';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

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

const fetchLinkedProfile = (apiClient: ApiClient, slug: string) => fetchProfileDetail({ apiClient, slug });

/** Whoever follows the link of a profile that nobody has claimed yet may be the person whom it shows. */
function ClaimLinkedProfile({ slug, onClose }: { readonly slug: string; readonly onClose: () => void }) {
  const profile = useFetcher(fetchLinkedProfile, slug).req.data;
  const isClaimable = profile?.securityLevel === UnclaimedLevel && profile.profileType !== 'organization';
  return isClaimable ? <ClaimProfileModal onClose={onClose} profile={profile} /> : null;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
