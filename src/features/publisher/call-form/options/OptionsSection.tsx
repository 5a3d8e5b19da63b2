import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { putPricingOption } from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { CustomInput } from '@/ui/controls/Form';
import { PUB_CALL_FOR_WORK_OPTIONS_ARTICLE_ID } from '@/ui/help/helpArticles';

import { CallFormSection } from '../CallFormSection';
import type { HeldCallValues } from '../edit/callFormValues';
import { CallForWorkPricingOptionsAdmin } from './CallForWorkPricingOptionsAdmin';

type Options = readonly PricingOption[];

interface OptionsSectionProps {
  readonly call: SubmissionCategory;
  readonly held: HeldCallValues;
  /** Takes over what is stored already. */
  readonly onStored: (change: (options: Options) => Options) => void;
}

/** The ways to submit to the call. Each is stored by itself, at once. */
export function OptionsSection({ call, held, onStored }: OptionsSectionProps) {
  return (
    <CallFormSection helpArticleId={PUB_CALL_FOR_WORK_OPTIONS_ARTICLE_ID} title={t('options')}>
      <CustomInput name="pricingOptions">
        {({ inputRef }) => (
          <CallForWorkPricingOptionsAdmin
            category={{ ...call, ...held.optionDefaults, listingOnly: held.listingOnly }}
            innerRef={inputRef}
            onDeletePricingOption={(id) =>
              onStored((options) => options.filter((option) => option.id !== id))
            }
            onSavePricingOption={(saved, id) =>
              onStored((options) => putPricingOption(options, saved, id || saved.id))
            }
            onReadPricingOptions={(stored) => onStored(() => stored)}
            pricingOptions={held.pricingOptions}
          />
        )}
      </CustomInput>
    </CallFormSection>
  );
}
