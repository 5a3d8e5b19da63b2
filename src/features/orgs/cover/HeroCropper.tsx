import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Cropper } from '@/features/profile-edit/headshot/Cropper';
import { type CroppedPickOptions, useCroppedPick } from '@/features/profile-edit/headshot/useCroppedPick';
import { DEFAULT_WORK_FILE_INPUT_ACCEPT } from '@/features/work/workRules';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import { DarkTheme } from '@/ui/theme/themes';

import type { Hero } from './heroApi';

const SMALLEST_SIZE = { width: 700, height: 300 };

interface HeroCropperProps extends CroppedPickOptions<Hero> {
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Asks for a picture and for the part of it that becomes the cover. */
export function HeroCropper({ children, ...options }: HeroCropperProps) {
  const { modalRef, image, isCropping, error, choose, crop, cancel, forgetImage } = useCroppedPick(options);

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
          <SimpleModal accessibilityLabel={t('cropCover')} onClose={forgetImage} ref={modalRef}>
            <View style={styles.screen}>
              <Cropper
                cropShape="rect"
                imageSrc={image.src}
                loading={isCropping}
                minHeight={SMALLEST_SIZE.height}
                minWidth={SMALLEST_SIZE.width}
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

const styles = StyleSheet.create({ screen: { flex: 1 } });
