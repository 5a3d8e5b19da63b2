import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { Field } from '@/ui/controls/Field';
import { Textarea } from '@/ui/controls/Textarea';
import { useUnsavedChangesPrompt } from '@/ui/controls/useUnsavedChangesPrompt';
import { FormModal } from '@/ui/dialogs/FormModal';
import { PRICING_OPTION_FEATURE_TYPE_GLOSSARY_ARTICLE_ID } from '@/ui/help/helpArticles';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProPriceDiscount } from '../discount/ProPriceDiscount';
import { MultiFeatureChooser } from '../features/MultiFeatureChooser';
import type { OptionFieldValues } from './buildPricingOption';
import { CustomInputWithErrorTip } from './CustomInputWithErrorTip';
import { HelpedField } from './FieldWithAside';
import { ImageCountFields } from './ImageCountFields';
import { createDraft, getDefaultValues, type OptionDraft } from './optionDraft';
import { OptionTitleField } from './OptionTitleField';
import { OptionTypeField } from './OptionTypeField';
import { PageCountField } from './PageCountField';
import { PriceField } from './PriceField';
import { RefundPolicyField } from './RefundPolicyField';
import { ReviewFields } from './ReviewFields';
import { useOptionSubmit } from './useOptionSubmit';

export interface PricingOptionFormModalProps {
  readonly category: SubmissionCategory;
  /** Its id is 0 while it is new. */
  readonly pricingOption: PricingOption | null;
  /** Told of the option as it is stored, and of the id that it had before, if that was another one. */
  readonly onSubmit?: (saved: PricingOption, replacedId: number | null) => void;
  /** The form has closed, after a save too. */
  readonly onCancel: () => void;
}

/** Everything about one way to submit to a call. */
export function PricingOptionFormModal(props: PricingOptionFormModalProps) {
  const { category, pricingOption, onCancel } = props;
  const { colors } = useTheme();
  const [start] = useState(() => {
    const values = getDefaultValues(category, pricingOption);
    return { values, draft: createDraft(values) };
  });
  const [draft, setDraft] = useState(start.draft);
  const [isChanged, setIsChanged] = useUnsavedChangesPrompt(false);
  const follow = (changes: Partial<OptionDraft>) => setDraft((current) => ({ ...current, ...changes }));
  const change = (changes: Partial<OptionDraft>) => {
    follow(changes);
    setIsChanged(true);
  };
  const { submit, submitState, priorityErrors } = useOptionSubmit({
    ...props,
    draft,
    onAnswerRefundPolicy: follow,
    onSaved: () => setIsChanged(false),
  });

  const isStored = Boolean(pricingOption?.id);
  const isForEverybody =
    !pricingOption?.minProfileLevel || (pricingOption.minProfileLevel as string) === 'any';
  const section = { draft, onChange: change };
  return (
    <FormModal<OptionFieldValues>
      cancelLabel={t('cancel')}
      defaultValues={start.values}
      isDirty={isChanged || !isStored}
      onChange={() => setIsChanged(true)}
      onClose={onCancel}
      onSubmit={submit}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('editOption')}
    >
      <OptionTitleField {...section} />
      <Field label={t('description')}>
        <Textarea name="description" placeholder={t('description')} />
      </Field>
      <PriceField onChange={change} />
      {isForEverybody ? (
        <CustomInputWithErrorTip name="proDiscount">
          {({ name, error }, forgetError) => (
            <ProPriceDiscount
              defaultValue={start.draft.discount}
              error={error}
              name={name}
              onDiscountChange={(discount) => {
                if (discount === draft.discount) return;
                forgetError();
                change({ discount });
              }}
              org={category.owner}
              originalPrice={draft.price}
            />
          )}
        </CustomInputWithErrorTip>
      ) : null}
      <ReviewFields {...section} category={category} />
      <RefundPolicyField {...section} />
      <ImageCountFields {...section} category={category} />
      <HelpedField articleId={PRICING_OPTION_FEATURE_TYPE_GLOSSARY_ARTICLE_ID} label={t('included')}>
        <CustomInputWithErrorTip name="features">
          {({ error, inputRef }, forgetError) => (
            <MultiFeatureChooser
              defaultValue={start.draft.features}
              error={error}
              inputRef={inputRef}
              medium={category.medium}
              onChange={(features) => {
                forgetError();
                change({ features });
              }}
              pricingOptionId={pricingOption?.id ?? 0}
              priorityErrors={priorityErrors}
            />
          )}
        </CustomInputWithErrorTip>
      </HelpedField>
      <PageCountField />
      <OptionTypeField {...section} onFollow={follow} />
      {isChanged && isStored ? (
        <Text color={colors.semiMuted} lineHeight={1.4}>
          {t('existingSubmissionsNotAffectedNote')}
        </Text>
      ) : null}
    </FormModal>
  );
}
