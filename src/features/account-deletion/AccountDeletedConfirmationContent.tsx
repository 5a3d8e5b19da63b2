import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { removeLastLoginInfo } from '@/core/session/lastLogin';
import { t } from '@/core/texts/translations';
import { useSessionLogout } from '@/member/login/logout';
import { getContactRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const PARAGRAPHS = [
  'accountDeletedConfirmationDescription',
  'submissionsOrTransactionsDeleteMessage',
  'youHaveBeenLoggedOut',
] as const;

export function AccountDeletedConfirmationContent() {
  const router = useRouter();
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const logOut = useSessionLogout({ confirm: false });
  const [isLeaving, setIsLeaving] = useState(false);
  const textStyle = { color: colors.semiMuted, lineHeight: 1.4, size: 16 } as const;

  async function leave() {
    setIsLeaving(true);
    await logOut();
    await removeLastLoginInfo(); // a logout remembers who leaves, to greet them when they are back
    setIsLeaving(false);
    router.navigate({ routeName: 'home' });
  }

  return (
    <View style={[styles.area, { paddingBottom: 40 + bottom }]}>
      <View style={styles.column}>
        <Text accessibilityRole="header" color={colors.fg} lineHeight={1.3} size={24} weight={600}>
          {t('accountDeletedConfirmation')}
        </Text>
        {PARAGRAPHS.map((key) => (
          <Text key={key} {...textStyle}>
            {t(key)}
          </Text>
        ))}
        <Text {...textStyle}>
          {`${t('ifYouHaveAnyQuestions')}, `}
          <TextLink
            {...getContactRoute({ subject: 'Help (via account deleted confirmation)', path: '' })}
            color={colors.fg}
            textDecoration="underline"
          >
            {`${t('contactSupport').toLocaleLowerCase()}.`}
          </TextLink>
        </Text>
        <View style={styles.button}>
          <SimpleButton disabled={isLeaving} loading={isLeaving} onPress={() => void leave()} style="primary">
            {t('ok')}
          </SimpleButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 20 },
  column: { width: '100%', maxWidth: 420, gap: 20 },
  button: { marginTop: 20 },
});
