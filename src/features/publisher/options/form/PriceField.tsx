import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CustomInputWithErrorTip } from './CustomInputWithErrorTip';
import { FieldWithAside } from './FieldWithAside';
import type { OptionSectionProps } from './optionSection';
import { PriceInput } from './PriceInput';
import { MIN_PAID_PRICE } from './validatePricingOption';

export function PriceField({ onChange }: Pick<OptionSectionProps, 'onChange'>) {
  const { colors } = useTheme();
  return (
    <FieldWithAside aside={<Text color={colors.semiMuted}>{t('usd')}</Text>} label={t('price')}>
      <CustomInputWithErrorTip name="price" onChange={(price: string) => onChange({ price })}>
        {(field) => <PriceInput {...field} minPrice={MIN_PAID_PRICE} placeholder="0.00" />}
      </CustomInputWithErrorTip>
    </FieldWithAside>
  );
}
