import { StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import type { LoginSession } from './loginSessionApi';
import { readUserAgent } from './readUserAgent';

const METHODS = ['email', 'facebook', 'apple', 'google'] as const;

interface LoginSessionCardProps {
  readonly session: LoginSession;
  /** Staff see what helps against strangers. */
  readonly showDetails: boolean;
  readonly onLogOut: () => void;
}

/** Where and when a member was logged in. */
export function LoginSessionCard({ session, showDetails, onLogOut }: LoginSessionCardProps) {
  const { colors } = useTheme();
  const { userAgent, dateLastActive, dateInvalidated, isCurrent } = session;
  const method = METHODS.find((name) => name === userAgent.loginMethod);
  const place = userAgent.city?.displayName ?? t('unknownLocation');
  const platform = getPlatform(userAgent);
  const isOver = dateInvalidated !== null;
  const buttonWidth = 84 * useTextScale();
  const age = useAsTimePasses(() => timeAgo({ date: dateLastActive }));

  return (
    <View style={[styles.card, { backgroundColor: colors.panel1 }]}>
      <View style={styles.texts}>
        <Text weight={600}>{place}</Text>
        <Text>
          <NiceDate date={dateLastActive} style="concise" />
          {` · ${platform}${method ? ` (${t(method)})` : ''}`}
        </Text>
        {isOver ? (
          <Text color={colors.mutedText}>{t('loggedOut')}</Text>
        ) : (
          <Text color={colors.mutedText}>
            <Text color={isCurrent ? colors.successText : colors.fg} weight={isCurrent ? 500 : 400}>
              {t(isCurrent ? 'current' : 'active')}
            </Text>
            {` · ${age}`}
          </Text>
        )}
        {showDetails ? <StaffDetails isManual={method !== undefined} userAgent={userAgent} /> : null}
      </View>
      {isOver ? null : (
        <View style={{ width: buttonWidth }}>
          <SimpleButton
            accessibilityLabel={`${t('logOut')}: ${place}, ${platform}`}
            height={32}
            onPress={onLogOut}
            style="outline"
            textSize={13}
          >
            {t('logOut')}
          </SimpleButton>
        </View>
      )}
    </View>
  );
}

interface StaffDetailsProps {
  readonly userAgent: LoginSession['userAgent'];
  readonly isManual: boolean;
}

function StaffDetails({ userAgent, isManual }: StaffDetailsProps) {
  const { colors } = useTheme();
  const { browser, os } = readUserAgent(userAgent.userAgent);
  const lines = [
    isManual ? null : ucFirst(userAgent.loginMethod),
    `${browser?.name ?? 'Native'} ${browser?.version ?? ''} / ${os?.name ?? ''} ${os?.version ?? ''}`,
    `IP ${userAgent.ip}`,
    `Fingerprint ${userAgent.fingerprint}`,
  ];
  return (
    <View style={[styles.details, { borderTopColor: colors.divider }]}>
      {lines.map((line) =>
        line ? (
          <Text color={colors.mutedText} key={line} size={12}>
            {line}
          </Text>
        ) : null,
      )}
    </View>
  );
}

function getPlatform({ appPlatform, userAgent }: LoginSession['userAgent']): string {
  if (appPlatform === 'web') return readUserAgent(userAgent).browser?.name ?? 'Web';
  return appPlatform === 'ios' || appPlatform === 'android' ? t(appPlatform) : '';
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 10 },
  texts: { flex: 1, gap: 4 },
  details: { gap: 2, marginTop: 6, paddingTop: 8, borderTopWidth: StyleSheet.hairlineWidth },
});
