import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { DEFAULT_WORK_FILE_INPUT_ACCEPT } from '@/features/work/workRules';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { Cropper } from './Cropper';
import { useHeadshotPick } from './useHeadshotPick';

const SMALLEST_SIZE = 160;

interface ProfileHeadshotCropperProps {
  readonly profileId: number;
  /** A picture was sent, and so was the part of it that counts. */
  readonly onComplete: () => void;
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Asks for a picture and for the part of it that becomes the headshot. */
export function ProfileHeadshotCropper({ profileId, onComplete, children }: ProfileHeadshotCropperProps) {
  const { isMobile } = useTheme();
  const { modalRef, image, isCropping, error, choose, crop, cancel, forgetImage } = useHeadshotPick({
    profileId,
    onComplete,
  });

  return (
    <>
      <FileSelectTrigger
        accept={DEFAULT_WORK_FILE_INPUT_ACCEPT}
        allowFilePicker
        onSelect={([file]) => file && void choose(file)}
      >
        {(open) => children(open, error)}
      </FileSelectTrigger>
      {image ? (
        <DarkTheme>
          <SimpleModal accessibilityLabel={t('cropHeadshot')} onClose={forgetImage} ref={modalRef}>
            <View style={isMobile ? styles.screen : styles.box}>
              <Cropper
                imageSrc={image.src}
                loading={isCropping}
                minHeight={SMALLEST_SIZE}
                minWidth={SMALLEST_SIZE}
                onCancel={cancel}
                onCrop={(box) => void crop(box)}
                originalHeight={image.height}
                originalWidth={image.width}
              />
            </View>
          </SimpleModal>
        </DarkTheme>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  box: {
    flex: 1,
    alignSelf: 'center',
    width: 500,
    maxHeight: 500,
    marginVertical: 'auto',
    overflow: 'hidden',
  },
});
