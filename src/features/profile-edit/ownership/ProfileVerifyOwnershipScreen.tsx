import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useNavDimensions } from '@/navigation/navDimensions';
import { isLoggedOutPath } from '@/navigation/paths/linkingConfig';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme } from '@/ui/theme/themes';

import { verifyOwnershipEmail } from './claimApi';
import { getOwnershipTarget } from './ownershipTarget';

interface Proof {
  readonly slug: string;
  readonly token: string | null;
}

const verifications = new Map<string, Promise<boolean>>();

/** A token works once: what was sent is not sent again, however often the screen is mounted for it. */
function verifyOnce(apiClient: ApiClient, { slug, token }: Proof): Promise<boolean> {
  const key = `${slug} ${token}`;
  const known = verifications.get(key);
  if (known) return known;

  const verification = verifyOwnershipEmail(apiClient, { slug, token }).then(
    () => true,
    () => {
      verifications.delete(key); // the link may be followed again
      return false;
    },
  );
  verifications.set(key, verification);
  return verification;
}

/** Opened by the link in a mail to a profile's address, which shows whose the profile is. */
export function ProfileVerifyOwnershipScreen() {
  const params = useRouteParams();
  const slug = readText(params.slug);
  const token = readText(params.token);
  if (!slug) throw new InvariantError('Missing slug in profile verification');

  const apiClient = useApiClient();
  const isVisitor = !isLoggedIn(useSession());
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const [hasFailed, setHasFailed] = useState(false);
  useSilenceInAppNotifications();
  useTrackPageView({
    title: t('verifyEmail'),
    contentGroup: 'account',
    eventType: 'viewedProfileVerifyOwnershipPage',
  });

  const target = getOwnershipTarget(params.target);
  // The target waits where the member asked for the mail; it may be read where nobody is logged in.
  const path = isVisitor && !isLoggedOutPath(target) ? '/home' : target;
  const goOn = () => void navigateToPath(path, { replace: true });
  const finish = useEffectEvent((isVerified: boolean) => (isVerified ? goOn() : setHasFailed(true)));
  useEffect(() => {
    let isCurrent = true;
    void verifyOnce(apiClient, { slug, token }).then((isVerified) => {
      if (isCurrent) finish(isVerified);
    });
    return () => {
      isCurrent = false;
    };
  }, [apiClient, slug, token]);

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        <Nav />
        <WindowScrollView contentContainerStyle={styles.content}>
          {hasFailed ? (
            <View style={[styles.column, { paddingTop: insets.top + topNavHeight + subnavHeight }]}>
              <Text accessibilityRole="header" center color={darkColors.fg} size={24} weight={600}>
                {t('somethingWentWrong')}
              </Text>
              <Text center color={darkColors.semiMuted} lineHeight={1.4} size={16}>
                {t('unableToVerifyEmail')}
              </Text>
              <SimpleButton onPress={goOn} style="outline">
                {t('continue')}
              </SimpleButton>
            </View>
          ) : (
            <Spinner2 timeout={500} />
          )}
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  column: { flexGrow: 1, width: 320, justifyContent: 'center', gap: 20 },
});
