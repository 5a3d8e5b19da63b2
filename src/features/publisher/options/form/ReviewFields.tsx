import { useState } from 'react';

import { hoursOrDays } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { Field } from '@/ui/controls/Field';
import {
  PRICING_OPTION_RESOURCES_ARTICLE_ID,
  PricingOptionResourcesArticleSections,
} from '@/ui/help/helpArticles';
import { SlideIn } from '@/ui/theme/SlideIn';

import { TimeframeInput } from '../timeframe/TimeframeInput';
import { CustomInputWithErrorTip } from './CustomInputWithErrorTip';
import { HelpedField } from './FieldWithAside';
import { type OptionDraft, getCallReviewHours } from './optionDraft';
import type { OptionSectionProps } from './optionSection';
import { OptionSegments } from './OptionSegments';

const FIRST_PRIORITY_HOURS = 48;

interface ReviewFieldsProps extends OptionSectionProps {
  readonly category: SubmissionCategory;
}

/** How soon submitters get their answer. */
export function ReviewFields({ category, draft, onChange }: ReviewFieldsProps) {
  const { reviewType } = draft;
  const options = [
    { value: 'standard', label: `${t('standard')} (${hoursOrDays(getCallReviewHours(category))})` },
    { value: 'priority', label: t('priorityReview') },
  ] as const;
  const changeType = (next: OptionDraft['reviewType']) => {
    const becomesPriority = next === 'priority' && reviewType === 'standard';
    onChange({ reviewType: next, ...(becomesPriority && { timeframeHours: FIRST_PRIORITY_HOURS }) });
  };

  return (
    <>
      <HelpedField
        articleId={PRICING_OPTION_RESOURCES_ARTICLE_ID}
        articleSection={PricingOptionResourcesArticleSections.reviewSpeed}
        label={t('reviewSpeed')}
      >
        <OptionSegments onChange={changeType} options={options} value={reviewType} />
      </HelpedField>
      {reviewType === 'priority' ? <PriorityTimeframe draft={draft} onChange={onChange} /> : null}
    </>
  );
}

function PriorityTimeframe({ draft, onChange }: OptionSectionProps) {
  const [startHours] = useState(draft.timeframeHours);
  return (
    <SlideIn>
      <Field label={t('reviewedWithin')}>
        <CustomInputWithErrorTip name="decisionTimeframeHours">
          {({ name, error, inputRef }, forgetError) => (
            <TimeframeInput
              defaultValue={startHours}
              error={error}
              inputRef={inputRef}
              name={name}
              onChange={(timeframeHours) => {
                forgetError();
                onChange({ timeframeHours });
              }}
            />
          )}
        </CustomInputWithErrorTip>
      </Field>
    </SlideIn>
  );
}
