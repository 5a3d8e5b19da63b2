import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSessionContext } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import { SendMessageDialog } from '@/features/people/SendMessageDialog';
import { navigateOnceThere } from '@/navigation/navigateOnceThere';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { WorkSetFrameContext } from '../set/EditableWorkSetContext';

interface InstagramMissingProps {
  readonly creditedProfile: Profile;
  readonly forProfile: Profile;
}

/** Only the members themselves can say who they are on Instagram: this lets them be asked. */
export function ClaimedProfileInstagramMissing({ creditedProfile, forProfile }: InstagramMissingProps) {
  const { colors } = useTheme();
  const router = useRouter();
  const isMember = useSessionContext().onboardingStatus === 'complete';
  const isSubmission = use(WorkSetFrameContext)?.purpose === 'submission';
  const [request, setRequest] = useState<'none' | 'writing' | 'sent' | 'later'>('none');
  const name = getFirstName(creditedProfile.fullName);

  const ask = () => {
    const { routeName, params } = getProfileRoute(creditedProfile.slug);
    if (forProfile.securityLevel >= ApprovedLevel) setRequest('writing');
    else if (isMember) router.navigate({ routeName, params });
    else {
      // Nobody sees other members' pages on the way in.
      navigateOnceThere('profile', params);
      setRequest('later');
    }
  };

  if (request === 'sent') {
    return (
      <View style={[styles.notice, styles.row]}>
        <CheckThinIcon color={colors.successText} size={16} />
        <Text color={colors.semiMuted} size={14} style={styles.text}>
          {t('requestToAddInstagramSent')}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.notice}>
      <View style={styles.row}>
        <ErrorFilledIcon color={colors.inlineAlertTextFg} size={14} />
        <Text color={colors.inlineAlertTextFg} size={14} style={styles.text} weight={500}>
          {`${t('instagramMissing')}. `}
          {request === 'later' ? (
            t('finishFirstThenAskName', { name })
          ) : (
            <Text
              accessibilityRole="link"
              color={colors.fg}
              onPress={ask}
              size={14}
              textDecoration="underline"
            >
              {t('askNameToAddIt', { name })}
            </Text>
          )}
        </Text>
      </View>
      <Text color={colors.mutedText} size={14}>
        {t(isSubmission ? 'youCanStillSubmit' : 'youCanStillPost')}
      </Text>
      {request === 'writing' ? (
        <LightTheme>
          <SendMessageDialog
            body={t('pleaseAddInstagramToProfile', { url: `${config.appUrl}/settings/profile` })}
            onDismiss={() => setRequest('none')}
            onSent={() => setRequest('sent')}
            to={creditedProfile}
          />
        </LightTheme>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 8, paddingBottom: 30 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
