import { useState } from 'react';

import { getFirstName } from '@/domain/profile/profileNames';
import { SendMessageDialog } from '@/features/messaging/SendMessageDialog';
import type { Profile } from '@/features/profile/profile';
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
  const [body] = useState(() => {
    const wanted = missingMeasurements ? 'measurements and digitals' : 'digitals';
    return `Hi ${getFirstName(profile.fullName)}, it would be great if you could add your model card ${wanted}!`;
  });
  return (
    <SendMessageDialog
      body={body}
      onDismiss={onClose}
      onSent={() => {
        showActionFeedback({ type: 'info', message: 'Request sent' });
        onClose();
      }}
      to={profile}
    />
  );
}
