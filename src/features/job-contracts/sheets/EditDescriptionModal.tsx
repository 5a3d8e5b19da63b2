import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { EditableAttachments } from '@/features/jobs/inputs/attachments/EditableAttachments';
import { useEditableAttachmentsState } from '@/features/jobs/inputs/attachments/useEditableAttachmentsState';
import type { JobPost } from '@/features/jobs/jobPost';
import { isScoutingJobType } from '@/features/jobs/jobPostRules';
import { Field } from '@/ui/controls/Field';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';
import { useConditionalBackNav } from '@/ui/dialogs/useConditionalBackNav';
import { LightTheme } from '@/ui/theme/themes';

import type { JobContract } from '../jobContract';
import { createDescriptionSaver } from './createDescriptionSaver';

interface EditDescriptionModalProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  /** Called in any case: some of the changes may have been saved. */
  readonly onClose: () => void;
}

/** Changes what an applicant wrote and attached. */
export function EditDescriptionModal({ jobPost, onClose, ...props }: EditDescriptionModalProps) {
  const apiClient = useApiClient();
  const [contract] = useState(props.contract); // as it was when the member began
  const [save] = useState(() => createDescriptionSaver(apiClient, contract));
  const [submitState, send] = useSubmitRequest();
  const [message, setMessage] = useState(contract.initialMessage);
  const [note, setNote] = useState('');
  const attachments = useEditableAttachmentsState({ initialAttachments: contract.attachments });
  useConditionalBackNav({ enabled: false });

  const submit = async () => {
    const keptIds = new Set(attachments.existingAttachments.map(({ id }) => id));
    const failure = await send(() =>
      save({
        message,
        note,
        removedAttachmentIds: contract.attachments.flatMap(({ id }) => (keptIds.has(id) ? [] : [id])),
        finishUploads: attachments.finishAttachmentUploads,
      }),
    );
    if (failure) reportError(failure);
    return failure;
  };

  return (
    <FormModal
      onClose={onClose}
      onSubmit={submit}
      submitLabel={t('update')}
      submitState={submitState}
      title={t(isScoutingJobType(jobPost.jobType) ? 'introduction' : 'proposalDetail')}
    >
      <LightTheme>
        <Textarea
          accessibilityLabel={t('yourMessage')}
          maxHeight={200}
          minHeight={100}
          onChange={setMessage}
          placeholder={t('sayWhyYouFit')}
          value={message}
        />
      </LightTheme>
      <EditableAttachments {...attachments} addButtonPosition="bottom" />
      <Field label={t('noteOptional')}>
        <Textarea maxHeight={100} onChange={setNote} placeholder={t('whyThisChange')} value={note} />
      </Field>
    </FormModal>
  );
}
