import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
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
  const [contactEmail, setContactEmail] = useState<string | null>(null);
  const [emailBody, setEmailBody] = useState<string | null>(null);

  function add() {
    // Nobody gave us an address of somebody who never was here.
    if (sendDeleteEmail && profile.securityLevel === UnclaimedLevel && !contactEmail) {
      const message = 'An email address is required to send a delete email to an unclaimed profile';
      void showAlertDialog({ message });
      return;
    }
    const request = {
      slug: profile.slug,
      requestSource: DeleteRequestSource.Admin,
      sendDeleteEmail,
      contactEmail,
      emailBody: emailBody === null ? null : emailBody.trim(),
    };
    void run(() => addProfileDeleteRequest(apiClient, request), 'Delete request added to queue');
  }

  return (
    <ConfirmStepFrame
      isBusy={isBusy}
      label={isMobile ? 'Confirm Request' : 'Confirm Delete Request'}
      onClose={onClose}
      onConfirm={add}
      title="Delete Request Confirmation"
    >
      <CheckboxWithLabel checked={sendDeleteEmail} onChange={setSendDeleteEmail}>
        Send delete email
      </CheckboxWithLabel>
      {sendDeleteEmail ? (
        <>
          <Field label="Alternate Contact Email (Optional)">
            <Input
              onChange={(text) => setContactEmail(text.trim() || null)}
              placeholder="name@example.com"
              type="email"
              value={contactEmail ?? ''}
            />
          </Field>
          <Field label="Email Body">
            <Textarea
              maxHeight={200}
              onChange={setEmailBody}
              value={emailBody ?? getDeleteEmailText(profile.fullName)}
            />
          </Field>
        </>
      ) : null}
    </ConfirmStepFrame>
  );
}
