import { t } from '@/core/texts/translations';
import {
  PRICING_OPTION_RESOURCES_ARTICLE_ID,
  PricingOptionResourcesArticleSections,
} from '@/ui/help/helpArticles';
import { SlideIn } from '@/ui/theme/SlideIn';

import { HelpedField } from './FieldWithAside';
import { isPriceFree } from './isPriceFree';
import type { OptionSectionProps } from './optionSection';
import { OptionSegments } from './OptionSegments';

/** What becomes of the fee when work is not accepted. Any press confirms it, also one on what is chosen already. */
export function RefundPolicyField({ draft, onChange }: OptionSectionProps) {
  if (isPriceFree(draft.price)) return null;
  const options = [
    { value: 'not_refundable', label: t('notRefundable') },
    { value: 'refund_if_rejected', label: t('refundedIfRejected') },
  ] as const;
  return (
    <SlideIn>
      <HelpedField
        articleId={PRICING_OPTION_RESOURCES_ARTICLE_ID}
        articleSection={PricingOptionResourcesArticleSections.refundPolicy}
        label={t('refundPolicy')}
      >
        <OptionSegments
          error={draft.isRefundPolicyConfirmed ? false : undefined}
          name="refundPolicyStr"
          onChange={(refundPolicy) => onChange({ refundPolicy, isRefundPolicyConfirmed: true })}
          options={options}
          value={draft.refundPolicy}
        />
      </HelpedField>
    </SlideIn>
  );
}
