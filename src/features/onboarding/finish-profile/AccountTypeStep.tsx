import { BriefcaseIcon } from 'phosphor-react-native/src/icons/Briefcase';
import { PaintBrushIcon } from 'phosphor-react-native/src/icons/PaintBrush';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { useRefocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ChoiceRow } from '@/ui/steps/ChoiceRow';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { FinishProfileStepProps } from './stepProps';

/** By then the next screen has come, or never will. */
const CHOICE_LIFE_MS = 5000;

type AccountType = 'creative' | 'business';

export function AccountTypeStep({ canGoBack, onContinue }: FinishProfileStepProps) {
  const { colors } = useTheme();
  const [choice, setChoice] = useState<AccountType | null>(null);
  const openBusinessWizard = useBusinessWizard();
  useRefocused(() => setChoice(null));
  useEffect(() => {
    const timer = setTimeout(() => setChoice(null), CHOICE_LIFE_MS);
    return () => clearTimeout(timer);
  }, [choice]);

  function choose(type: AccountType) {
    setChoice(type);
    if (type === 'creative') onContinue();
    else openBusinessWizard();
  }

  return (
    <StartStepLayout canGoBack={canGoBack}>
      <StartStepHeading title={t('accountTypeQuestion')} />
      <View style={styles.choices}>
        <ChoiceRow
          borderRadius={10}
          icon={<PaintBrushIcon color="#b780ff" size={48} weight="duotone" />}
          iconWidth={80}
          label={t('individualCreative')}
          minHeight={100}
          onPress={() => choose('creative')}
          selected={choice === 'creative'}
          sublabel={t('individualCreativeMeans')}
        />
        <ChoiceRow
          borderRadius={10}
          icon={<BriefcaseIcon color="#4ae5f5" size={48} weight="duotone" />}
          iconWidth={80}
          label={t('Business')}
          minHeight={100}
          onPress={() => choose('business')}
          selected={choice === 'business'}
          sublabel={t('businessMeans')}
        />
      </View>
      <Text center color={colors.semiMuted} size={12} style={styles.note}>
        {t('addBusinessLater')}
      </Text>
    </StartStepLayout>
  );
}

/** Gives the action that leaves for the questions to an organisation, which come back here. */
function useBusinessWizard() {
  const session = useSession();
  const { onboardingStatus } = useSessionContext();
  const router = useRouter();
  const { source, target } = useRouteParams();

  return () => {
    void trackEvent(session, { type: 'selectedFinishProfileOrgType', data: { orgType: null } });
    router.navigate({
      routeName:
        onboardingStatus === 'incomplete' ? 'add-business-profile-logged-out' : 'add-business-profile',
      params: { orgType: null, step: 'accountType', source, target, signup: true },
    });
  };
}

const styles = StyleSheet.create({ choices: { gap: 20, marginTop: 40 }, note: { marginTop: 20 } });
