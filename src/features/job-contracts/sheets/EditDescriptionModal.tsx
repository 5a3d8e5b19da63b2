import { useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getUnsentContractFiles, getUnsentContractText } from '@/domain/jobs/jobContractApi';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { EditableAttachments } from '@/features/jobs/inputs/attachments/EditableAttachments';
import { useEditableAttachmentsState } from '@/features/jobs/inputs/attachments/useEditableAttachmentsState';
import { Field } from '@/ui/controls/Field';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';
import { useConditionalBackNav } from '@/ui/dialogs/useConditionalBackNav';
import { forgetAttachments } from '@/ui/media/useAttachmentUploader';
import { LightTheme } from '@/ui/theme/themes';

import { saveDescription } from './saveDescription';

interface EditDescriptionModalProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  /** Called in any case: some of the changes may have been saved. */
  readonly onClose: () => void;
  readonly onRefresh: () => unknown;
}

/** A field that was emptied is null. */
interface Description {
  readonly message: string | null;
  readonly note: string | null;
}

/** Changes what an applicant wrote and attached. */
export function EditDescriptionModal({ jobPost, onClose, onRefresh, ...props }: EditDescriptionModalProps) {
  const apiClient = useApiClient();
  const [contract] = useState(props.contract); // as it was when the member began
  const [submitState, send] = useSubmitRequest(onRefresh);
  const filesThing = getUnsentContractFiles(contract.id);
  const files = useEditableAttachmentsState({
    attachments: props.contract.attachments,
    unsentAs: filesThing,
  });
  const [isWritten, setIsWritten] = useState(false);
  const triedMessagesRef = useRef<readonly string[]>([]);
  const isChanged = isWritten || files.hasChanges;
  useConditionalBackNav({ enabled: false });

  const submit = async ({ message, note }: Description) => {
    const description = {
      message: message ?? '',
      note: note?.trim() || null,
      finishFiles: files.finishFiles,
      triedMessages: triedMessagesRef.current,
    };
    triedMessagesRef.current = [...triedMessagesRef.current, description.message];
    const failure = await send(() => saveDescription(apiClient, contract, description));
    if (failure) reportError(failure);
    return failure;
  };

  return (
    <FormModal<Description>
      defaultValues={{ message: contract.initialMessage, note: null }}
      isDirty={isChanged || undefined} // it asks before changes are lost, and can be sent without any
      onChange={() => setIsWritten(true)}
      onClose={() => {
        forgetAttachments(filesThing); // they were sent, or given up
        onClose();
      }}
      onSubmit={submit}
      submitLabel={t('update')}
      submitState={submitState}
      title={t(isScoutingJobType(jobPost.jobType) ? 'introduction' : 'proposalDetail')}
      unsentAs={getUnsentContractText(contract.id)}
    >
      <LightTheme>
        <Textarea
          accessibilityLabel={t('yourMessage')}
          maxHeight={200}
          minHeight={100}
          name="message"
          placeholder={t('sayWhyYouFit')}
        />
      </LightTheme>
      <EditableAttachments {...files} addButtonPosition="bottom" />
      <Field label={t('noteOptional')}>
        <Textarea maxHeight={100} name="note" placeholder={t('whyThisChange')} />
      </Field>
    </FormModal>
  );
}
