import { useRef, useState } from 'react';

import type { SignedUploadUrl } from '@/core/api/ApiClient';
import type { UploadHandle } from '@/core/api/sendUpload';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import type { SimpleModalHandle } from '@/ui/dialogs/SimpleModal';
import { loadImage } from '@/ui/media/imageSizes';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { CropBox } from './cropping';

/** A picture that is on its way to the service while the member chooses the part that counts. */
interface CroppedPick {
  readonly image: Awaited<ReturnType<typeof loadImage>>;
  readonly transfer: UploadHandle<SignedUploadUrl>;
}

export interface CroppedPickOptions<TStored> {
  /** Puts the stored file in the place of the last picture. Nothing does before the member has chosen the part. */
  readonly upload: (file: SignedUploadUrl) => Promise<TStored>;
  readonly sendBox: (stored: TStored, box: CropBox) => Promise<void>;
  /** The new picture is in its place, and its part too unless `error` tells otherwise. */
  readonly onComplete: (stored: TStored) => void;
}

/** Takes a picked picture to the service, and then the part of it that counts. */
export function useCroppedPick<TStored>({ upload, sendBox, onComplete }: CroppedPickOptions<TStored>) {
  const apiClient = useApiClient();
  const modalRef = useRef<SimpleModalHandle>(null);
  /** What comes of earlier picks changes nothing any more. */
  const latestRef = useRef<CroppedPick>(null);
  const [pick, setPick] = useState<CroppedPick | null>(null);
  const [isCropping, setIsCropping] = useState(false);
  const [loadError, setLoadError] = useState<Error | null>(null);
  const [sendError, setSendError] = useState<Error | null>(null);

  const choose = async (file: PickedFile) => {
    const image = await loadImage(file).catch((error: unknown) => {
      setLoadError(normalizeError(error));
      return null;
    });
    if (!image) return;
    const newPick = { image, transfer: apiClient.signedUpload(file) };
    latestRef.current = newPick;
    setLoadError(null);
    setIsCropping(false);
    setPick(newPick);

    const isLatest = () => latestRef.current === newPick;
    try {
      await newPick.transfer.response;
      if (isLatest()) setSendError(null);
    } catch (error) {
      if (!isLatest()) return;
      setSendError(normalizeError(error));
      modalRef.current?.close();
    }
  };

  const crop = async (box: CropBox) => {
    const cropped = latestRef.current;
    if (!cropped) return;
    setIsCropping(true);
    const file = await cropped.transfer.response.catch(() => null); // `choose` tells of it
    const isLatest = () => latestRef.current === cropped;
    if (!file || !isLatest()) return;
    let stored: TStored | null = null;
    try {
      stored = await upload(file);
      await sendBox(stored, box);
    } catch (error) {
      if (isLatest()) setSendError(normalizeError(error));
    }
    if (isLatest()) modalRef.current?.close();
    if (stored) onComplete(stored);
  };

  const cancel = () => {
    latestRef.current?.transfer.abort();
    latestRef.current = null;
    modalRef.current?.close();
  };

  return {
    modalRef,
    image: pick?.image ?? null,
    isCropping,
    error: loadError ?? sendError,
    choose,
    crop,
    cancel,
    forgetImage: () => setPick(null),
  };
}
