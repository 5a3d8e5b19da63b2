import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { normalizeError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';
import { doImageCountsDiffer } from '@/features/calls/start/optionTexts';
import { PricingOptionButton } from '@/features/calls/start/PricingOptionButton';
import { SubmitPricingOptionsModal } from '@/features/calls/start/SubmitPricingOptionsModal';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import type { ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FramedSubmitSection } from '../editor/FramedSubmitSection';
import { RefusedChange } from '../editor/RefusedChange';

/** The chosen option stays in sight for a moment. */
const CHOICE_SHOWS_MS = 500;

interface SubmitPricingOptionSectionProps {
  readonly submission: Submission;
  /** The call's options; there is at least one. */
  readonly options: readonly PricingOption[];
  readonly selectedPricingOption: PricingOption | null;
  /** Told while the choice is being saved. */
  readonly onChangeSelectedPricingOption: (
    option: PricingOption,
    isProOption: boolean,
    save: Promise<unknown>,
  ) => void;
  readonly onRefreshSubmission: () => void;
}

/** The way the member submits, and the button to change it. */
export function SubmitPricingOptionSection(props: SubmitPricingOptionSectionProps) {
  const { submission, options, selectedPricingOption: option, onRefreshSubmission } = props;
  const { isMobile } = useTheme();
  const [isPickerOpen, , openPicker, closePicker] = useToggleState(false);
  const [saveError, setSaveError] = useState<Error | null>(null);
  const pickerRef = useRef<ContentModalHandle>(null);
  // What was sent or paid keeps its option, also where the publisher offers another now.
  const canChange = !submission.paid && submission.status === 'unfinished';
  useMissingOptionWarning(canChange && option !== null && !options.some(({ id }) => id === option.id));

  async function change(chosen: PricingOption, isProOption: boolean, save: Promise<unknown>) {
    // The member may close this picker and open another before the answer comes.
    const picker = pickerRef.current;
    props.onChangeSelectedPricingOption(chosen, isProOption, save);
    await save.catch((error: unknown) => setSaveError(normalizeError(error)));
    setTimeout(() => picker?.dismiss(), CHOICE_SHOWS_MS);
  }

  return (
    <FramedSubmitSection>
      <Text accessibilityRole="header" size={20} weight={600}>
        {`1. ${t('submissionOption')}`}
      </Text>
      <View style={{ height: 20 }} />
      {saveError ? <RefusedChange error={saveError} onRefresh={onRefreshSubmission} /> : null}
      {option ? (
        <PricingOptionButton
          collapseDescription
          collapseLength="short"
          hideUnselectedButton
          onStart={doNothing}
          option={option}
          selected
          showDiscount
          showGradient={false}
          showImageMinMax={doImageCountsDiffer(options)}
          startButtonSelectedText={t('selected')}
          startButtonText={t('select')}
          startButtonTextSize={14}
          startLoading
        />
      ) : (
        <AlertBox type="warning">{t('noOptionSelectedMustSelect')}</AlertBox>
      )}
      {canChange ? (
        <View style={{ marginTop: 10, width: isMobile ? '100%' : 300 }}>
          <SimpleButton onPress={openPicker} style="outline">
            {t('changeOption')}
          </SimpleButton>
        </View>
      ) : null}
      <View style={{ height: isMobile ? 15 : 30 }} />
      {isPickerOpen ? (
        <SubmitPricingOptionsModal
          initialSelectedPricingOption={option}
          onChangeSelectedPricingOption={(...choice) => void change(...choice)}
          onClose={closePicker}
          ref={pickerRef}
          submission={submission}
        />
      ) : null}
    </FramedSubmitSection>
  );
}

const doNothing = () => {};

/** Tells the member, once, that the call doesn't offer what they have. */
function useMissingOptionWarning(isMissing: boolean) {
  const isToldRef = useRef(false);
  useEffect(() => {
    if (!isMissing || isToldRef.current) return;
    isToldRef.current = true;
    void showAlertDialog({
      title: t('optionNoLongerAvailable'),
      message: t('optionNotAvailableDescription'),
    });
  }, [isMissing]);
}
