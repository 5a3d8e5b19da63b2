import { useState } from 'react';

import { normalizeError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import type { ModelDigitalShotType } from '@/core/vocabulary/enums';
import { isDigitalVideoShotType } from '@/domain/measurements/modelDigitals';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { DigitalChanges } from './useEditModelDigitals';
import { useModelDigitalAttachmentUploader } from './useModelDigitalAttachmentUploader';

/** Brings a picked file into its place among the digitals. */
export function useDigitalUpload(shotType: ModelDigitalShotType, addDigital: DigitalChanges['addDigital']) {
  const { item, error: uploadError, uploadAttachment, reset } = useModelDigitalAttachmentUploader();
  const [isAdding, setIsAdding] = useState(false);
  const [isUploaded, setIsUploaded] = useState(false);
  const [ownError, setOwnError] = useState<Error | null>(null);

  async function add(file: PickedFile) {
    setOwnError(null);
    const isVideo = isDigitalVideoShotType(shotType);
    if (file.data.type.includes('video') !== isVideo) {
      setOwnError(new Error(t(isVideo ? 'videoFileRequired' : 'imageFileRequired')));
      return;
    }
    setIsAdding(true);
    setIsUploaded(false);
    try {
      const uploadInfo = await uploadAttachment(file);
      setIsUploaded(true);
      if (uploadInfo) await addDigital({ shotType, uploadInfo });
    } catch (failure) {
      setOwnError(normalizeError(failure));
    }
    setIsAdding(false);
  }

  return {
    isAdding,
    /** What is with the service already can't be called back. */
    canCancel: isAdding && !isUploaded,
    /** What is on its way. */
    file: isAdding ? item : null,
    error: uploadError ?? ownError,
    add,
    /** Stops the upload, or forgets how it ended. */
    reset,
    clearError: () => {
      setOwnError(null);
      reset();
    },
  };
}
