import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { useTheme } from '@/ui/theme/themes';

import { doImageCountsDiffer } from './optionTexts';
import { PricingOptionButton } from './PricingOptionButton';

interface SubmissionPricingOptionsProps {
  readonly canEdit: boolean;
  readonly options: readonly PricingOption[];
  readonly selectedOption: PricingOption | null | undefined;
  readonly onSelect: (option: PricingOption, isProOption: boolean) => void;
}

/** One group of a call's options. */
export function SubmissionPricingOptions(props: SubmissionPricingOptionsProps) {
  const { canEdit, options, selectedOption, onSelect } = props;
  const { isDesktop } = useTheme();
  return (
    <View style={isDesktop ? styles.grid : styles.column}>
      {options.map((option) => (
        <PricingOptionButton
          buttonsStyle={isDesktop ? styles.buttons : null}
          collapseDescription
          descriptionStyle={styles.stretch}
          innerStyle={styles.stretch}
          key={option.id}
          onStart={onSelect}
          option={option}
          selected={option.id === selectedOption?.id}
          showDiscount={false}
          showImageMinMax={doImageCountsDiffer(options)}
          startButtonSelectedText={t('selected')}
          startButtonText={t('select')}
          startButtonTextSize={14}
          startLoading={!canEdit}
          style={isDesktop ? styles.card : null}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 20, paddingLeft: 30, paddingRight: 15 },
  column: { gap: 10, paddingHorizontal: 15 },
  card: { width: 315 },
  stretch: { flexGrow: 1 },
  buttons: { minHeight: 86 }, // so that those of a row stand side by side
});
