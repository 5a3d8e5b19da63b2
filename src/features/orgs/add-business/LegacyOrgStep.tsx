import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { sendSupportEmail } from '@/domain/messages/supportEmail';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { useAction } from '@/ui/dialogs/useAction';
import { BUSINESS_CONVERTED_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { CheckCircleIcon } from '@/ui/icons/CheckCircleIcon';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** For a business from the time before its people had profiles of their own: our staff part the two. */
export function LegacyOrgStep({ viewerSession }: { readonly viewerSession: LoggedInSession }) {
  const { profile, account } = viewerSession;
  const apiClient = useApiClient();
  const router = useRouter();
  const { colors } = useTheme();
  const [isSent, setIsSent] = useState(false);
  const [isSending, run] = useAction(t('somethingWentWrongMessage'));

  async function askForConversion() {
    const page = `/${profile.slug}`;
    const message = {
      name: profile.fullName,
      email: account.email ?? '',
      subject: 'Convert business request',
      path: page,
      body: 'Request submitted to convert a legacy business profile',
    };
    if (await run(() => sendSupportEmail(apiClient, page, message))) setIsSent(true);
  }

  if (isSent) {
    return (
      <StartStepLayout canGoBack>
        <SlideIn delay={300} style={styles.content}>
          <CheckCircleIcon bg={colors.successText} color={colors.fg} size={48} />
          <StartStepHeading subtitle={t('conversionRequestedHint')} title={t('conversionRequested')} />
          <SimpleButton
            onPress={() => router.navigate(getProfileRoute(profile.slug, { isOwn: true }))}
            style="primary"
          >
            {t('backToProfile')}
          </SimpleButton>
        </SlideIn>
      </StartStepLayout>
    );
  }
  return (
    <StartStepLayout canGoBack>
      <View style={styles.content}>
        <StartStepHeading title={t('legacyBusinessTitle')} />
        <Text center color={colors.semiMuted} lineHeight={1.4}>
          {`${t('legacyBusinessQuestion')}\n\n${t('legacyBusinessMeans')}`}
        </Text>
        <HelpDocModalToggle articleId={BUSINESS_CONVERTED_ARTICLE_ID} closeLabel={t('done')}>
          {(open) => <UnderlineButton onPress={open}>{t('learnMore')}</UnderlineButton>}
        </HelpDocModalToggle>
        <View style={styles.buttons}>
          <SimpleButton
            disabled={isSending}
            loading={isSending}
            onPress={() => void askForConversion()}
            style="primary"
          >
            {t('convertMyProfile')}
          </SimpleButton>
          <UnderlineButton onPress={() => (router.isBackInApp() ? router.back() : navigateToPath('/'))}>
            {t('convertLater')}
          </UnderlineButton>
        </View>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20 },
  buttons: { width: '100%', gap: 10, marginTop: 10 },
});
