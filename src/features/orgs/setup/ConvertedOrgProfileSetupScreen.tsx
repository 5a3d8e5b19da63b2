import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDefaultManagedRep } from '@/core/session/managedProfiles';
import { isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { ManagedRep } from '@/domain/profile/profile';
import { isConvertedOrgTitlePlaceholder } from '@/domain/profile/profileNames';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { readNumber } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { NiceError } from '@/ui/loading/NiceError';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { ConvertedOrgStep } from './ConvertedOrgStep';

/** For a member whose own profile was a business until our staff parted the two: both get what they lack. */
export function ConvertedOrgProfileSetupScreen() {
  const session = useSession();
  const { rep: knownId } = useRouteParams();
  useSilenceInAppNotifications();
  useTrackPageView({
    title: 'Converted Org Setup',
    contentGroup: 'account',
    eventType: 'viewedConvertedOrgSetup',
    data: {},
  });
  const reps = isLoggedIn(session) ? (session.detail.managedReps ?? []) : [];
  // What the steps change about one organisation must not lead them on to another.
  const [repId] = useState(() => (isLoggedIn(session) ? findConvertedRep(session, knownId)?.id : null));
  const rep = reps.find(({ id }) => id === repId);

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        {rep && isLoggedIn(session) ? (
          <ConvertedOrgStep rep={rep} session={session} />
        ) : (
          <View style={styles.center}>
            <NiceError
              buttonLabel={t('continue')}
              colors={darkColors}
              message={t('noBusinessFound')}
              onButtonPress={() => navigateToPath('/')}
              title={t('somethingWentWrong')}
            />
          </View>
        )}
      </View>
    </ScreenTheme>
  );
}

/** Later steps know whom the first one found: by then they have a title like any other. */
function findConvertedRep({ detail }: LoggedInSession, knownId: unknown): ManagedRep | null {
  const reps = detail.managedReps ?? [];
  return (
    reps.find(({ id }) => id === readNumber(knownId)) ??
    reps.find(({ title }) => isConvertedOrgTitlePlaceholder(title)) ??
    getDefaultManagedRep(detail)
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  center: { flex: 1, justifyContent: 'center' },
});
