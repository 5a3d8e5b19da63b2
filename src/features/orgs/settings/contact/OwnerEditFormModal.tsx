import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { changeStored } from '@/core/requests/changeStored';
import { getChanges } from '@/core/requests/getChanges';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { isValidEmail } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { sendSupportEmail } from '@/domain/messages/supportEmail';
import { updateAccountOwnerSettings } from '@/domain/profile/accountApi';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { AccountOwner } from '@/domain/profile/profile';
import { fetchProfileAccount } from '@/domain/profile/profileApi';
import { useRoute } from '@/navigation/useRouteParams';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { FormModal } from '@/ui/dialogs/FormModal';

interface OwnerEditFormModalProps {
  readonly owner: AccountOwner;
  readonly session: LoggedInSession;
  readonly onDone: () => void;
}

interface OwnerValues {
  readonly fullLegalName?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
}

/** Corrects who owns an account. Only staff do so at once: from everybody else it is a request. */
export function OwnerEditFormModal({ owner, session: { profile: org }, onDone }: OwnerEditFormModalProps) {
  const apiClient = useApiClient();
  const viewerSession = useLoggedInSession();
  const { name: routeName, params } = useRoute();
  const [submitState, send] = useSubmitRequest();
  const [isDirty, setIsDirty] = useState(false);
  const [start] = useState({
    fullLegalName: owner.fullLegalName,
    email: owner.email,
    phone: owner.phone ?? '',
  });
  const { ownerProfileId } = owner;

  const correct = (changes: OwnerValues) =>
    changeStored(
      `account-owner/${ownerProfileId}`,
      () => fetchProfileAccount(apiClient, { slug: org.slug }),
      ({ account: { accountOwners = [] } }) => {
        const { fullLegalName, email, phone } = accountOwners.find(({ id }) => id === owner.id) ?? owner;
        const values = { fullLegalName, email, phone: phone ?? '', ...changes, ownerProfileId };
        return updateAccountOwnerSettings(apiClient, { ownerProfileId, values });
      },
    );

  const requestChange = async ({ fullLegalName, email, phone }: OwnerValues) => {
    const { profile: viewer, account } = viewerSession;
    const lines = [
      '\n\n Submitted Information \n\n ',
      `Owner Full Name: ${fullLegalName} \n\n`,
      `Owner Email: ${email} \n\n`,
      `Owner Phone: ${phone ?? ''}`,
    ];
    await sendSupportEmail(
      apiClient,
      { routeName, params },
      {
        name: `${viewer.fullName} - ${viewer.id}`,
        email: account.email ?? '',
        subject: `Update Request - Owner Information for Profile ${org.fullName} - ${org.id}`,
        path: `/${org.slug}/settings/primary-contact`,
        body: lines.join(''),
      },
    );
    void showAlertDialog({ title: t('requestSubmitted'), message: t('requestSubmittedDesc') });
  };

  const submit = async (typed: OwnerValues) => {
    const values = {
      fullLegalName: typed.fullLegalName?.trim(),
      email: typed.email?.trim() ?? '',
      phone: typed.phone?.trim() ?? '',
    };
    if (!values.fullLegalName || !isValidEmail(values.email))
      return { fullLegalName: !values.fullLegalName, email: !isValidEmail(values.email) };

    return send(() =>
      isStaffAdmin(viewerSession) ? correct(getChanges(start, values)) : requestChange(values),
    );
  };

  return (
    <FormModal<OwnerValues>
      cancelLabel={t('cancel')}
      defaultValues={start}
      isDirty={isDirty}
      onChange={() => setIsDirty(true)}
      onClose={onDone}
      onSubmit={submit}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('owner')}
    >
      <Field label={t('fullName')}>
        <Input autoCapitalize="words" name="fullLegalName" placeholder={t('ownerContactFullNameDesc')} />
      </Field>
      <Field label={t('email')}>
        <Input name="email" placeholder={t('ownerContactEmailDesc')} type="email" />
      </Field>
      <Field label={t('phoneOptional')}>
        <Input keyboardType="phone-pad" name="phone" placeholder={t('ownerContactPhoneDesc')} />
      </Field>
    </FormModal>
  );
}
