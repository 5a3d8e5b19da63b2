import { useEffect } from 'react';

import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';

import { DupeListNotice } from './DupeListNotice';

type DupeListErrorCode =
  | 'failedDupeRequest'
  | 'emailVerificationRequestFailed'
  | 'missingDupeToVerifyEmail'
  | 'mergeRequestFailed'
  | 'unrecognizedStep';

interface ProfileDupeListErrorProps {
  readonly errorCode: DupeListErrorCode;
  readonly onContinue: () => void;
}

/** Nobody is held up by a second profile: whatever failed, there is a way on. */
export function ProfileDupeListError({ errorCode, onContinue }: ProfileDupeListErrorProps) {
  useEffect(() => reportError(new Error(`Dupe list error: ${errorCode}`)), [errorCode]);
  return (
    <DupeListNotice
      onContinue={onContinue}
      subtitle={t('dupeListErrorDescription')}
      title={t('dupeListErrorTitle')}
    />
  );
}
