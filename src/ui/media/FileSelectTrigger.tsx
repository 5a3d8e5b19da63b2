import { type ReactNode, useState } from 'react';

import { t } from '@/core/texts/translations';
import { useRoutePath } from '@/navigation/useRouteParams';
import { askCamera, pickFiles, pickMedia, takeOne } from '@/platform/picker';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { CameraIcon } from '@/ui/icons/CameraIcon';
import { FolderIcon } from '@/ui/icons/FolderIcon';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';

import {
  getAcceptedMimeTypes,
  getMediaKind,
  type Picked,
  toPickedDocument,
  toPickedMedia,
} from './filePicking';
import { pickFor, useLostPick } from './lostPick';
import type { PickedFile } from './pickedFile';

const BUSY_DELAY = 200;

interface FileSelectTriggerProps {
  /** Draws the control that opens the choice; `busy` while the camera or the library is at work. */
  readonly children: (open: () => void, busy: boolean) => ReactNode;
  readonly onSelect: (files: PickedFile[]) => void;
  /** In the manner of a web file input: ".jpg,image/png", "video/*". */
  readonly accept?: string;
  readonly acceptAll?: boolean;
  readonly multiple?: boolean;
  readonly allowCameraCapture?: boolean;
  readonly allowFilePicker?: boolean;
  /** What is picked here. It tells this place from others on its screen, where the phone ends the app meanwhile. */
  readonly subject: string;
}

/** The one way in which members pick files. */
export function FileSelectTrigger(props: FileSelectTriggerProps) {
  const { children, onSelect, accept, acceptAll = false, multiple = false } = props;
  const { allowCameraCapture, allowFilePicker, subject } = props;
  const [choosing, setChoosing] = useState(false);
  const { busy, whileBusy } = useBusy();
  const kind = getMediaKind(accept);
  const place = `${useRoutePath()}#${subject}`;

  const pickWith = async (pick: () => Promise<Picked | null>) => {
    const picked = await pick().catch((failure: unknown) => ({ files: [], failure }));
    if (picked && picked.files.length > 0) onSelect(picked.files);
    if (!picked?.failure) return;
    tellFailure(picked.failure, t('problemSelectingImage'));
  };

  useLostPick(place, (assets) => void pickWith(() => toPickedMedia(assets, { kind, acceptAll })));

  const takeWithCamera = () =>
    whileBusy(() =>
      pickWith(async () => {
        if (await askCamera()) {
          const taken = await pickFor(place, () => takeOne(kind));
          return toPickedMedia(taken, { kind, acceptAll });
        }
        void showAlertDialog({
          title: t('cameraPermissionRequired'),
          message: t('cameraPermissionRequiredMessage'),
        });
        return null;
      }),
    );

  const chooseFromLibrary = () =>
    whileBusy(() =>
      pickWith(async () => {
        const wanted = { kind: acceptAll ? 'all' : kind, multiple } as const;
        return toPickedMedia(await pickFor(place, () => pickMedia(wanted)), { kind, acceptAll });
      }),
    );

  const chooseFromFiles = () =>
    pickWith(async () =>
      toPickedDocument(await pickFiles({ types: getAcceptedMimeTypes(accept), multiple }), {
        kind,
        acceptAll,
      }),
    );

  const open = () => {
    if (allowCameraCapture || allowFilePicker) setChoosing(true);
    else void chooseFromLibrary();
  };

  return (
    <>
      {children(open, busy)}
      {choosing ? (
        <ActionSheetModal onClose={() => setChoosing(false)}>
          {allowCameraCapture ? (
            <ActionSheetItem icon={CameraIcon} onSelect={() => void takeWithCamera()}>
              {t(kind === 'video' ? 'recordVideo' : 'takePhoto')}
            </ActionSheetItem>
          ) : null}
          <ActionSheetItem icon={PhotosIcon} onSelect={() => void chooseFromLibrary()}>
            {t('chooseFromPhotoLibrary')}
          </ActionSheetItem>
          {allowFilePicker ? (
            <ActionSheetItem icon={FolderIcon} onSelect={() => void chooseFromFiles()}>
              {t('chooseFromFiles')}
            </ActionSheetItem>
          ) : null}
        </ActionSheetModal>
      ) : null}
    </>
  );
}

/** Busy while a pick is under way; one that is over at once never shows it. */
function useBusy() {
  const [busy, setBusy] = useState(false);

  const whileBusy = async (pick: () => Promise<void>) => {
    const timer = setTimeout(() => setBusy(true), BUSY_DELAY);
    await pick();
    clearTimeout(timer);
    setBusy(false);
  };

  return { busy, whileBusy };
}
