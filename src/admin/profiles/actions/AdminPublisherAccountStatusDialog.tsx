import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { snakeCaseToTitleCase } from '@/core/texts/strings';
import { PublisherAccountStatus } from '@/core/vocabulary/enums';
import type { Profile } from '@/features/profile/profile';
import { Field } from '@/ui/controls/Field';
import { Select } from '@/ui/controls/Select';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';

import { addProfileAdminNote } from '../staffProfileApi';
import { setPublisherAccountStatus } from './profileActionApi';

export const PUBLISHER_ACCOUNT_STATUS_OPTIONS = Object.values(PublisherAccountStatus).map((value) => ({
  value,
  label: snakeCaseToTitleCase(value),
}));

interface StatusValues {
  readonly publisherAccountStatus?: PublisherAccountStatus;
  readonly adminNote?: string | null;
}

interface AdminPublisherAccountStatusDialogProps {
  readonly publisher: Profile;
  readonly onChangeStatus?: () => unknown;
  readonly onClose: () => void;
}

/** Sets how a magazine's account stands, and notes why. */
export function AdminPublisherAccountStatusDialogClient(props: AdminPublisherAccountStatusDialogProps) {
  const { publisher, onChangeStatus, onClose } = props;
  const { slug, publisherAccountStatus: currentStatus = PublisherAccountStatus.Open } = publisher;
  const apiClient = useApiClient();
  const [submitState, { start, success, fail }] = useRequestReducer();

  async function save({ publisherAccountStatus = currentStatus, adminNote }: StatusValues) {
    start();
    try {
      await setPublisherAccountStatus(apiClient, { slug, publisherAccountStatus });
      if (adminNote?.trim()) await addProfileAdminNote(apiClient, { profileSlug: slug, note: adminNote });
    } catch (error) {
      const failure = normalizeError(error);
      fail(failure);
      return failure;
    }
    success();
    onChangeStatus?.();
    return null;
  }

  return (
    <FormModal<StatusValues>
      defaultValues={{ publisherAccountStatus: currentStatus }}
      onClose={onClose}
      onSubmit={save}
      submitLabel="Save"
      submitState={submitState}
      title="Publisher Account Status"
    >
      <Field label="Account status">
        <Select name="publisherAccountStatus" options={PUBLISHER_ACCOUNT_STATUS_OPTIONS} />
      </Field>
      <Field label="Status change admin note (optional)">
        <Textarea name="adminNote" rows={3} />
      </Field>
    </FormModal>
  );
}

export { AdminPublisherAccountStatusDialogClient as AdminPublisherAccountStatusDialog };
