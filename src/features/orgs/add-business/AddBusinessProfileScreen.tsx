import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { RejectedLevel } from '@/core/vocabulary/enums';
import { useMemberSession } from '@/member/login/useMemberSession';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme } from '@/ui/theme/themes';

import { parseAddBusinessStep } from './addBusinessSteps';
import { AddBusinessStepView } from './AddBusinessStepView';

/** Leads a member from the first question to a page for their agency, brand or magazine. */
export function AddBusinessProfileScreen() {
  const { step } = useRouteParams();
  useSilenceInAppNotifications(); // some ask what the wizard asks, too
  useTrackPageView({
    title: t('addBusinessProfile'),
    contentGroup: 'account',
    eventType: 'viewedAddBusinessProfilePage',
    data: {},
  });
  const session = useMemberSession({ target: '/add-business-profile' });

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>{session ? <MemberContent session={session} step={step} /> : null}</View>
    </ScreenTheme>
  );
}

function MemberContent({ session, step }: { readonly session: LoggedInSession; readonly step: unknown }) {
  if (session.profile.securityLevel === RejectedLevel) return <ApprovedMembersOnly />;
  return <AddBusinessStepView session={session} step={parseAddBusinessStep(step)} />;
}

function ApprovedMembersOnly() {
  const router = useRouter();
  return (
    <View style={styles.notice}>
      <Text center lineHeight={1.4} size={16}>
        {t('businessApprovedOnly')}
      </Text>
      <SimpleButton onPress={() => router.back()} style="outline">
        {t('goBack')}
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  notice: { flex: 1, justifyContent: 'center', gap: 20, padding: 20 },
});
