import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getProfileThing } from '@/core/session/profileThing';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { useKeptText } from '@/core/storage/useKeptText';
import { snakeCaseToTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { PublisherAccountStatus } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { Field } from '@/ui/controls/Field';
import { Select } from '@/ui/controls/Select';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';

import { addNoteOnce } from '../notes/addNoteOnce';
import { decideOnPublisher, getPublisherStatus, setPublisherAccountStatus } from './profileActionApi';

const PUBLISHER_ACCOUNT_STATUS_OPTIONS = Object.values(PublisherAccountStatus).map((value) => ({
  value,
  label: snakeCaseToTitleCase(value),
}));

interface StatusValues {
  readonly publisherAccountStatus?: PublisherAccountStatus;
}

interface AdminPublisherAccountStatusDialogProps {
  readonly publisher: Profile;
  readonly onChangeStatus?: () => unknown;
  readonly onClose: () => void;
}

/** Sets how a magazine's account stands, and notes why. */
export function AdminPublisherAccountStatusDialog(props: AdminPublisherAccountStatusDialogProps) {
  const { publisher, onChangeStatus, onClose } = props;
  const { slug } = publisher;
  const apiClient = useApiClient();
  const authorId = useLoggedInSession().profile.id;
  const [submitState, send] = useSubmitRequest(onChangeStatus);
  const { text: note, change: setNote, forget: forgetNote } = useKeptText(`${getProfileThing(slug)}/status`);

  const save = (values: StatusValues, changes: StatusValues) => {
    // Of a magazine without a status, the one that is shown is a decision, too.
    const { publisherAccountStatus } = publisher.publisherAccountStatus ? changes : values;
    return send(async () => {
      if (publisherAccountStatus)
        await decideOnPublisher(apiClient, publisher, publisherAccountStatus, () =>
          setPublisherAccountStatus(apiClient, { slug, publisherAccountStatus }),
        );
      if (note.trim()) await addNoteOnce(apiClient, { profileSlug: slug, note, authorId });
      forgetNote();
      onChangeStatus?.();
    });
  };

  return (
    <FormModal<StatusValues>
      defaultValues={{ publisherAccountStatus: getPublisherStatus(publisher) }}
      onClose={onClose}
      onSubmit={save}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('publisherAccountStatus')}
    >
      <Field label={t('accountStatus')}>
        <Select name="publisherAccountStatus" options={PUBLISHER_ACCOUNT_STATUS_OPTIONS} />
      </Field>
      <Field label={t('statusChangeNote')}>
        <Textarea onChange={setNote} rows={3} value={note} />
      </Field>
    </FormModal>
  );
}
