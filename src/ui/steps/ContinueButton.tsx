import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { OpenPartsContext, useOpenPartsState, useSendWhole } from '@/ui/controls/openParts';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { useTheme } from '@/ui/theme/themes';

interface ContinueButtonProps {
  /** "Continue", unless said otherwise. */
  readonly label?: string;
  readonly disabled?: boolean;
  readonly loading?: boolean;
  readonly onPress?: () => void;
  /** Adds a second button that leaves the step unanswered. */
  readonly onSkip?: () => void;
  readonly skipLabel?: string;
  readonly skipStyle?: 'outline' | 'underline';
  readonly skipDisabled?: boolean;
}

/** Leads on to the next step. */
export function ContinueButton(props: ContinueButtonProps) {
  const { label = t('continue'), disabled = false, onPress, onSkip } = props;
  const parts = use(OpenPartsContext);
  const { isWaiting } = useOpenPartsState(parts);
  const goOn = useSendWhole(parts, () => onPress?.());
  const loading = props.loading || isWaiting;
  const { skipLabel = t('later'), skipStyle, skipDisabled = false } = props;
  const { colors, isMobile } = useTheme();
  const isOutline = skipStyle === 'outline';

  return (
    <View style={{ gap: isOutline || !isMobile ? 10 : 5 }}>
      <SimpleButton
        disabled={disabled || loading}
        extraContent={
          loading ? null : (
            <View style={styles.chevron}>
              <ChevronRightIcon
                color={disabled ? colors.defaultButtonFgDisabled : colors.defaultButtonFg}
                size={16}
              />
            </View>
          )
        }
        loading={loading}
        onPress={() => void goOn()}
        style="primary"
        textWeight={600}
      >
        {label}
      </SimpleButton>
      {onSkip && isOutline ? (
        <SimpleButton
          customStyle={skipDisabled && styles.faint}
          disabled={skipDisabled}
          onPress={onSkip}
          style="outline"
        >
          {skipLabel}
        </SimpleButton>
      ) : null}
      {onSkip && !isOutline ? (
        <UnderlineButton disabled={skipDisabled} onPress={onSkip}>
          {skipLabel}
        </UnderlineButton>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chevron: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 40,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  faint: { opacity: 0.8 },
});
