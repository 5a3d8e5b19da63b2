import { useRef, useState } from 'react';

import { normalizeError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import type { ModelDigitalShotType } from '@/core/vocabulary/enums';
import { isDigitalVideoShotType } from '@/domain/measurements/modelDigitals';
import { useWaitFor } from '@/ui/controls/openParts';
import { useTellUnseen } from '@/ui/dialogs/useTellUnseen';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { DigitalChanges } from './useEditModelDigitals';
import { useModelDigitalAttachmentUploader } from './useModelDigitalAttachmentUploader';

/** Brings a picked file into its place among the digitals. */
export function useDigitalUpload(shotType: ModelDigitalShotType, addDigital: DigitalChanges['addDigital']) {
  const { item, error: uploadError, uploadAttachment, reset } = useModelDigitalAttachmentUploader();
  const waitFor = useWaitFor();
  const tellUnseen = useTellUnseen();
  const isGivenUpRef = useRef(false);
  const [isAdding, setIsAdding] = useState(false);
  const [isUploaded, setIsUploaded] = useState(false);
  const [ownError, setOwnError] = useState<Error | null>(null);

  /** Gives `false` for a file that was to become a digital and did not. */
  async function add(file: PickedFile): Promise<boolean> {
    setOwnError(null);
    const isVideo = isDigitalVideoShotType(shotType);
    if (file.data.type.includes('video') !== isVideo) {
      setOwnError(new Error(t(isVideo ? 'videoFileRequired' : 'imageFileRequired')));
      return false;
    }
    setIsAdding(true);
    setIsUploaded(false);
    isGivenUpRef.current = false;
    let isAdded = false;
    try {
      const uploadInfo = await uploadAttachment(file);
      setIsUploaded(true);
      if (uploadInfo) isAdded = (await addDigital({ shotType, uploadInfo })) !== null;
    } catch (failure) {
      setOwnError(normalizeError(failure));
    }
    setIsAdding(false);
    const isDone = isAdded || isGivenUpRef.current;
    if (!isDone) tellUnseen(t('digitalNotAdded'));
    return isDone;
  }

  return {
    isAdding,
    /** What is with the service already can't be called back. */
    canCancel: isAdding && !isUploaded,
    /** What is on its way. */
    file: isAdding ? item : null,
    error: uploadError ?? ownError,
    add: (file: PickedFile) => waitFor(add(file)),
    /** Stops the upload, or forgets how it ended. */
    reset: () => {
      isGivenUpRef.current = true;
      reset();
    },
    clearError: () => {
      setOwnError(null);
      reset();
    },
  };
}
