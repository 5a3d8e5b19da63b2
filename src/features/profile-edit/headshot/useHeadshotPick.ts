import { useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import type { SimpleModalHandle } from '@/ui/dialogs/SimpleModal';
import { loadImage } from '@/ui/media/imageSizes';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { CropBox } from './cropping';
import { cropHeadshot, uploadHeadshot } from './headshotApi';

/** A picture that is on its way to the service while the member chooses the part that counts. */
interface HeadshotPick {
  readonly image: Awaited<ReturnType<typeof loadImage>>;
  readonly upload: ReturnType<typeof uploadHeadshot>;
}

interface HeadshotPickOptions {
  readonly profileId: number;
  readonly onComplete: () => void;
}

/** Takes a new headshot from the picked file to the service. */
export function useHeadshotPick({ profileId, onComplete }: HeadshotPickOptions) {
  const apiClient = useApiClient();
  const modalRef = useRef<SimpleModalHandle>(null);
  /** What comes of earlier picks changes nothing any more. */
  const latestRef = useRef<HeadshotPick>(null);
  const [pick, setPick] = useState<HeadshotPick | null>(null);
  const [isCropping, setIsCropping] = useState(false);
  const [loadError, setLoadError] = useState<Error | null>(null);
  const [sendError, setSendError] = useState<Error | null>(null);

  const choose = async (file: PickedFile) => {
    const image = await loadImage(file).catch((error: unknown) => {
      setLoadError(normalizeError(error));
      return null;
    });
    if (!image) return;
    const newPick = { image, upload: uploadHeadshot(apiClient, { profileId, file }) };
    latestRef.current = newPick;
    setLoadError(null);
    setIsCropping(false);
    setPick(newPick);

    const isLatest = () => latestRef.current === newPick;
    try {
      await newPick.upload.response;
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
    const headshot = await cropped.upload.response.catch(() => null); // `choose` tells of it
    const isLatest = () => latestRef.current === cropped;
    if (!headshot || !isLatest()) return;
    try {
      await cropHeadshot(apiClient, { profileId, workId: headshot.work.id, box });
    } catch (error) {
      if (isLatest()) setSendError(normalizeError(error));
    }
    if (isLatest()) modalRef.current?.close();
    onComplete(); // the picture has arrived, even if its part has not
  };

  const cancel = () => {
    latestRef.current?.upload.abort();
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
