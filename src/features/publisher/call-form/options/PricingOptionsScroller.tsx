import { StyleSheet, View } from 'react-native';

import type { PricingOption } from '@/domain/calls/pricingOption';
import { PricingOptionButton } from '@/features/calls/start/PricingOptionButton';
import { HorizontalScrollGradients } from '@/ui/scrolling/scrollGradients';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { useTheme } from '@/ui/theme/themes';

import { FORM_MARGIN } from '../callFormLayout';

interface PricingOptionsScrollerProps {
  readonly options: readonly PricingOption[];
  readonly onEdit: (option: PricingOption) => void;
  readonly onDelete: (option: PricingOption) => void;
}

/** A strip of a call's options, each to be changed or removed. */
export function PricingOptionsScroller({ options, onEdit, onDelete }: PricingOptionsScrollerProps) {
  const { isMobile } = useTheme();
  const hasTwoPrices = options.some(
    ({ proPrice, minProfileLevel }) => proPrice !== null && minProfileLevel !== 'pro',
  );

  return (
    <View style={styles.strip}>
      <ScrollView
        contentContainerStyle={styles.cards}
        horizontal
        id="submit-options-scrollview"
        showsHorizontalScrollIndicator={false}
      >
        {options.map((option) => (
          <PricingOptionButton
            buttonsStyle={{ minHeight: hasTwoPrices ? 138 : 86 }}
            collapseDescription
            disableCheckForPaymentSupport
            isEditorView
            key={option.id}
            onPressDelete={onDelete}
            onPressEdit={onEdit}
            onStart={onEdit}
            option={option}
            showDiscount
            showImageMinMax
            startButtonTextSize={14}
            style={{ width: isMobile ? 300 : 320 }}
          />
        ))}
      </ScrollView>
      <HorizontalScrollGradients />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -FORM_MARGIN },
  cards: { gap: 10, paddingHorizontal: FORM_MARGIN },
});
