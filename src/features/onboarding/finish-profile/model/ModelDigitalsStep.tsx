import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { areDigitalsImagesComplete, isDigitalImageShotType } from '@/domain/measurements/modelDigitals';
import { ModelDigitalsEditor } from '@/features/model-card/digitals/ModelDigitalsEditor';
import { MODELING_DIGITALS_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import type { FinishProfileStepProps } from '../stepProps';

/** Asks a model for plain photos. The examples come first, with a button of their own. */
export function ModelDigitalsStep({ session, isLeaving, onContinue }: FinishProfileStepProps) {
  const { colors } = useTheme();
  const { digitals = [] } = session.detail;
  const [hasStarted, setHasStarted] = useState(false);
  const digitalsCount = digitals.filter(({ shotType }) => isDigitalImageShotType(shotType)).length;
  const isComplete = areDigitalsImagesComplete(digitals);

  function goOn() {
    const digitalsAdded = isComplete ? 'all' : digitalsCount > 0 ? 'some' : 'none';
    const data = { digitalsAdded, digitalsCount };
    void trackEvent(session, { type: 'finishedModelDigitalsStep', data });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        hasStarted ? (
          <ContinueButton
            disabled={digitalsCount === 0 || isLeaving}
            loading={isLeaving}
            onPress={goOn}
            onSkip={goOn}
            skipDisabled={isComplete || isLeaving}
          />
        ) : undefined
      }
      buttonsPaddingBottom="small"
      canGoBack
      showKeyboardSpacer={false}
    >
      <StartStepHeading subtitle={t('digitalsStepHint')} title={t('addYourDigitalsStep')} />
      <View style={styles.content}>
        <HelpDocIcon
          articleId={MODELING_DIGITALS_ARTICLE_ID}
          color={colors.fg}
          label={t('howToGuide')}
          size={16}
        />
        <ModelDigitalsEditor
          forProfile={session.profile}
          initialDigitals={digitals}
          maxWidth={300}
          mediaType="image"
          onEditingStarted={() => setHasStarted(true)}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 40, paddingTop: 15, paddingBottom: 80 },
});
