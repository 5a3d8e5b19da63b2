import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/features/calls/pricingOption';
import {
  getAdvertisingOptions,
  getContributionOptions,
  getFixedPricingOptions,
} from '@/features/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { PricingOptionButton } from '@/features/submit/pricing/PricingOptionButton';
import { Text } from '@/ui/theme/Text';

interface CallForWorkPricingOptionsProps {
  readonly category: SubmissionCategory;
  readonly startLoading: boolean;
  readonly hasUnfinishedSubmission: boolean;
  readonly onSelectOption: (option: PricingOption, isProOption: boolean) => void;
}

/** The ways to submit to a call; each starts a submission. */
export function CallForWorkPricingOptions(props: CallForWorkPricingOptionsProps) {
  const { category, startLoading, hasUnfinishedSubmission, onSelectOption } = props;
  const options = getFixedPricingOptions(category);
  const [first] = options;
  const showImageMinMax = options.some(
    ({ minImages, maxImages }) => minImages !== first?.minImages || maxImages !== first?.maxImages,
  );
  const renderCard = (option: PricingOption) => (
    <PricingOptionButton
      key={option.id}
      onStart={onSelectOption}
      option={option}
      showDiscount
      showImageMinMax={showImageMinMax}
      startButtonText={t(hasUnfinishedSubmission ? 'resume' : 'start')}
      startLoading={startLoading}
    />
  );

  return (
    <View style={styles.sections}>
      <OptionSection title={t('contribute')}>{getContributionOptions(options).map(renderCard)}</OptionSection>
      <OptionSection title={t('advertise')}>{getAdvertisingOptions(options).map(renderCard)}</OptionSection>
    </View>
  );
}

function OptionSection({ title, children }: { readonly title: string; readonly children: ReactNode[] }) {
  if (children.length === 0) return null;
  return (
    <View style={styles.cards}>
      <Text accessibilityRole="header" size={18} weight={600}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: 30 }, cards: { gap: 10 } });
