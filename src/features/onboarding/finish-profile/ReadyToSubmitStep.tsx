import { BellSimpleZIcon } from 'phosphor-react-native/src/icons/BellSimpleZ';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isUnanswered } from '@/core/api/ApiError';
import { useFetcher } from '@/core/requests/useFetcher';
import { getCurrentTimezoneOffsetMinutes } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { fetchDetailedCategory } from '@/domain/calls/callApi';
import { getCleanName } from '@/domain/profile/profileNames';
import { CallForWorkCard } from '@/features/calls/card/CallForWorkCard';
import { useStartSubmission } from '@/features/calls/start/useStartSubmission';
import { useRefocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { NiceError } from '@/ui/loading/NiceError';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import type { CallTarget } from './callTarget';

interface ReadyToSubmitStepProps extends CallTarget {
  readonly navigating: boolean;
  readonly onStartSubmission: () => void;
  readonly onSubmitLater: () => void;
  readonly onExploreCalls: () => void;
}

/** Leads back to the call that the member signed up for. One that is gone waits for later. */
export function ReadyToSubmitStep(props: ReadyToSubmitStepProps) {
  const { orgSlug, catSlug, source, groupId, buttonUsed, navigating, onStartSubmission } = props;
  const { colors } = useTheme();
  const router = useRouter();
  const { req, refresh } = useFetcher(fetchDetailedCategory, { orgSlug, catSlug });
  const [isStarting, setIsStarting] = useState(false);
  const hasStartedRef = useRef(false);
  const { startSubmission, startReq, modalContent } = useStartSubmission({
    orgSlug,
    catSlug,
    groupId,
    source: source ?? undefined,
    showOwnerInfo: true,
    navAfterStart: false,
    onExplore: props.onExploreCalls,
  });
  const isBusy = isStarting || navigating;
  const call = req.data;

  const isLate = isUnanswered(req.error); // it may well be there
  const hasFailed = req.error !== null && !isLate;
  const putOff = useEffectEvent(() => props.onSubmitLater());
  useEffect(() => {
    if (hasFailed) putOff();
  }, [hasFailed]);
  useRefocused(() => {
    if (hasFailed) router.back(); // there is nothing here to come back to
  });

  async function startForLater() {
    // Who came back has their submission already.
    if (hasStartedRef.current) {
      props.onSubmitLater();
      return;
    }
    setIsStarting(true);
    const tzOffset = getCurrentTimezoneOffsetMinutes();
    const start = { orgSlug, catSlug, buttonUsed, pricingOptionId: null, isProOption: false };
    const orgId = call?.owner.id ?? null;
    hasStartedRef.current = await startSubmission({ ...start, orgId, tzOffset });
    if (hasStartedRef.current) props.onSubmitLater();
    setIsStarting(false);
  }

  const { error } = startReq;
  useEffect(() => {
    if (!error) return;
    tellFailure(error, t('unableToStartSubmission'));
  }, [error]);

  if (!call) {
    return (
      <StartStepLayout
        buttons={isLate ? <ContinueButton disabled={isBusy} onPress={onStartSubmission} /> : undefined}
        canGoBack
      >
        {isLate ? (
          <NiceError
            buttonLabel={t('retry')}
            colors={colors}
            error={req.error}
            onButtonPress={() => refresh()}
          />
        ) : (
          <Spinner2 timeout={500} />
        )}
      </StartStepLayout>
    );
  }
  return (
    <StartStepLayout
      buttons={
        <View style={styles.buttons}>
          <ContinueButton disabled={isBusy} label={t('continueSubmission')} onPress={onStartSubmission} />
          <SimpleButton
            disabled={isBusy}
            extraContent={
              isStarting ? null : (
                <View style={styles.snooze}>
                  <BellSimpleZIcon color={colors.semiMuted} size={20} />
                </View>
              )
            }
            loading={isStarting}
            onPress={() => void startForLater()}
            style="outline"
          >
            {t('remindMeLater')}
          </SimpleButton>
        </View>
      }
      canGoBack
    >
      <StartStepHeading title={t('continueSubmissionTo', { name: getCleanName(call.owner.fullName) })} />
      <View style={styles.call}>
        <CallForWorkCard
          aspectRatio={2.5}
          category={call}
          groupId="onboarding"
          infoSize={12}
          showGenre
          showMedium
          showTitle
          titleSize={14}
        />
      </View>
      {modalContent}
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  snooze: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 45,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  call: { marginTop: 40, pointerEvents: 'none' },
});
