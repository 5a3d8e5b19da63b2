import { StyleSheet, View } from 'react-native';

import { isRecord } from '@/core/errors';
import { LEAVING, useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { openAddress } from '@/platform/links';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { Nav } from '@/ui/navigation/Nav';
import { lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme } from '@/ui/theme/themes';

/** Leads to where members show an official ID. */
export function StartVerificationScreen() {
  return (
    <ScreenTheme navType="onboarding" type="light">
      <View style={styles.screen}>
        <Nav />
        <View style={styles.column}>
          <StartVerificationContent />
        </View>
      </View>
    </ScreenTheme>
  );
}

function StartVerificationContent() {
  const session = useSession();
  const [req, submit] = useSubmitRequest();

  const start = () =>
    submit(async () => {
      await openAddress(await fetchVerificationUrl(session));
      return LEAVING; // what follows happens outside the app
    });

  if (req.error) return <NiceError colors={lightColors} error={req.error} />;
  return (
    <>
      <View style={styles.circle}>
        <CheckThickIcon color={lightColors.bg} size={50} />
      </View>
      <Text accessibilityRole="header" center color={lightColors.fg} size={24} weight={600}>
        {t('identityVerification')}
      </Text>
      <Text center color={lightColors.semiMuted} lineHeight={1.4} size={16}>
        {t('identityVerificationText')}
      </Text>
      <SimpleButton
        disabled={req.loading}
        loading={req.loading}
        onPress={() => void start()}
        style="primary"
        textWeight={600}
      >
        {t('continue')}
      </SimpleButton>
    </>
  );
}

/** Asks the web app, not the service: it answers with plain JSON, and needs no login. */
async function fetchVerificationUrl(session: Session): Promise<string> {
  const profile = isLoggedIn(session) ? session.profile : null;
  const response = await fetch(`${config.appUrl}/app-api/start-verification`, {
    method: 'POST',
    credentials: 'omit',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ profileSlug: profile?.slug ?? null, profileName: profile?.fullName ?? null }),
  });
  const answer: unknown = await response.json();
  const url = isRecord(answer) ? answer.url : null;
  if (typeof url !== 'string' || !/^https:/i.test(url)) throw new Error('Missing verification url');
  return url;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: lightColors.bg },
  column: { width: 320, alignItems: 'center', gap: 20 },
  circle: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: lightColors.muted,
  },
});
