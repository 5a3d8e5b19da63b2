import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import { SendMessageDialog } from '@/features/people/SendMessageDialog';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

interface SendModelCardRequestModalProps {
  /** The model. */
  readonly profile: Profile;
  readonly missingMeasurements: boolean;
  readonly onClose: () => void;
}

/** Asks a model for digitals, in words that can be changed. */
export function SendModelCardRequestModal(props: SendModelCardRequestModalProps) {
  const { profile, missingMeasurements, onClose } = props;
  const [body] = useState(() =>
    t(missingMeasurements ? 'askForModelCardAndMeasurements' : 'askForModelCard', {
      name: getFirstName(profile.fullName),
    }),
  );
  return (
    <SendMessageDialog
      body={body}
      onDismiss={onClose}
      onSent={() => {
        showActionFeedback({ type: 'info', message: t('modelCardRequestSent') });
        onClose();
      }}
      to={profile}
    />
  );
}
