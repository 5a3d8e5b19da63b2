import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useKeptText } from '@/core/storage/useKeptText';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { addProfileDeleteRequest } from '@/features/account-deletion/deleteRequestApi';
import { DeleteRequestSource } from '@/features/account-deletion/supportRequest';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { Textarea } from '@/ui/controls/Textarea';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { useTheme } from '@/ui/theme/themes';

import { ConfirmStepFrame } from './ConfirmStepFrame';
import type { DeleteConfirmDialogProps } from './DeleteConfirmDialog';
import { getDeleteEmailText } from './getDeleteEmailText';
import { useConfirmedAction } from './useConfirmedAction';

/** Puts a profile into the queue, and writes to its owner. */
export function AddDeleteRequestStep(props: DeleteConfirmDialogProps) {
  const { profile, onClose } = props;
  const apiClient = useApiClient();
  const { isMobile } = useTheme();
  const { isBusy, run } = useConfirmedAction(props);
  const [sendDeleteEmail, setSendDeleteEmail] = useState(true);
  const place = `delete-request/${profile.slug}`;
  const address = useKeptText(`${place}/address`);
  const usualText = getDeleteEmailText(profile.fullName);
  const letter = useKeptText(`${place}/letter`, usualText);

  function add() {
    const contactEmail = address.text.trim() || null;
    // Nobody gave us an address of somebody who never was here.
    if (sendDeleteEmail && profile.securityLevel === UnclaimedLevel && !contactEmail) {
      void showAlertDialog({ message: t('deleteEmailNeedsAddress') });
      return;
    }
    const request = {
      slug: profile.slug,
      requestSource: DeleteRequestSource.Admin,
      sendDeleteEmail,
      contactEmail,
      emailBody: letter.text === usualText ? null : letter.text.trim(),
    };
    const send = async () => {
      await addProfileDeleteRequest(apiClient, request);
      address.forget();
      letter.forget();
    };
    void run(send, t('deleteRequestAdded'));
  }

  return (
    <ConfirmStepFrame
      isBusy={isBusy}
      label={t(isMobile ? 'queueDeleteRequestShort' : 'queueDeleteRequest')}
      onClose={onClose}
      onConfirm={add}
      title={t('deleteRequestConfirmation')}
    >
      <CheckboxWithLabel checked={sendDeleteEmail} onChange={setSendDeleteEmail}>
        {t('sendDeleteEmail')}
      </CheckboxWithLabel>
      {sendDeleteEmail ? (
        <>
          <Field label={t('alternateEmail')}>
            <Input
              onChange={address.change}
              placeholder="name@example.com"
              type="email"
              value={address.text}
            />
          </Field>
          <Field label={t('deleteEmailBody')}>
            <Textarea maxHeight={200} onChange={letter.change} value={letter.text} />
          </Field>
        </>
      ) : null}
    </ConfirmStepFrame>
  );
}
