import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DEFAULT_WORK_FILE_INPUT_ACCEPT } from '@/domain/works/workRules';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import { DarkTheme } from '@/ui/theme/themes';

import { Cropper, type CropperProps } from './Cropper';
import type { useCroppedPick } from './useCroppedPick';

interface CropPickerProps extends Pick<CropperProps, 'cropShape' | 'minWidth' | 'minHeight'> {
  readonly pick: ReturnType<typeof useCroppedPick>;
  /** What a screen reader calls the cropper. */
  readonly label: string;
  readonly style?: StyleProp<ViewStyle>;
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Opens the choice of a picture, and then the cropper over everything else. */
export function CropPicker({ pick, label, style, children, ...frame }: CropPickerProps) {
  const { modalRef, image, isCropping, error, choose, crop, cancel, forgetImage } = pick;

  return (
    <>
      <FileSelectTrigger
        accept={DEFAULT_WORK_FILE_INPUT_ACCEPT}
        allowFilePicker
        onSelect={([file]) => file && void choose(file)}
        subject={label}
      >
        {(open) => children(open, error)}
      </FileSelectTrigger>
      {image ? (
        <DarkTheme>
          <SimpleModal accessibilityLabel={label} onClose={forgetImage} ref={modalRef}>
            <View style={[styles.screen, style]}>
              <Cropper
                {...frame}
                imageSrc={image.src}
                loading={isCropping}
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
