import { t, type TextKey } from '@/core/texts/translations';
import { Field } from '@/ui/controls/Field';
import { Textarea } from '@/ui/controls/Textarea';
import { PUB_CALL_FOR_WORK_GUIDELINES_ARTICLE_ID } from '@/ui/help/helpArticles';

import { CallFormSection } from '../CallFormSection';

const RESPONSES: readonly { name: string; label: TextKey; placeholder: TextKey }[] = [
  { name: 'receivedText', label: 'submissionReceivedLabel', placeholder: 'submissionReceivedPlaceholder' },
  { name: 'acceptText', label: 'submissionAcceptance', placeholder: 'submissionAcceptancePlaceholder' },
  { name: 'rejectText', label: 'submissionRejection', placeholder: 'submissionRejectionPlaceholder' },
  { name: 'cancelText', label: 'submissionCancellation', placeholder: 'submissionCancellationPlaceholder' },
];

export const GuidelinesSection = () => (
  <CallFormSection helpArticleId={PUB_CALL_FOR_WORK_GUIDELINES_ARTICLE_ID} title={t('guidelines')}>
    <Field>
      <Textarea
        accessibilityLabel={t('guidelines')}
        minHeight={140}
        name="guidelines"
        placeholder={t('callForWorkGuidelinesPlaceholder')}
      />
    </Field>
  </CallFormSection>
);

/** What submitters read at each step. */
export const ResponseTemplatesSection = () => (
  <CallFormSection helpArticleId={PUB_CALL_FOR_WORK_GUIDELINES_ARTICLE_ID} title={t('responseTemplates')}>
    {RESPONSES.map(({ name, label, placeholder }) => (
      <Field key={name} label={t(label)}>
        <Textarea minHeight={96} name={name} placeholder={t(placeholder)} />
      </Field>
    ))}
  </CallFormSection>
);
