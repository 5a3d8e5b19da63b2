import type { ComponentProps, ReactNode } from 'react';

import { DEFAULT_WORK_FILE_INPUT_ACCEPT } from '@/domain/works/workRules';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';

import type { WorkSource } from '../set/workSet';

interface AddFilesButtonProps extends Pick<
  ComponentProps<typeof SimpleButton>,
  'bg' | 'color' | 'style' | 'textWeight' | 'disabled' | 'loading' | 'extraContent'
> {
  readonly onSelect: (photos: readonly WorkSource[]) => unknown;
  readonly children: ReactNode;
}

/** Asks for photos of the phone, any number of them. */
export function AddFilesButton({ onSelect, disabled, loading, ...button }: AddFilesButtonProps) {
  return (
    <FileSelectTrigger
      accept={DEFAULT_WORK_FILE_INPUT_ACCEPT}
      allowFilePicker
      multiple
      onSelect={(files) => void onSelect(files.map((file) => ({ type: 'file', file })))}
      subject="photos"
    >
      {(open, isPicking) => (
        <SimpleButton
          {...button}
          disabled={disabled || isPicking}
          loading={loading || isPicking}
          onPress={open}
        />
      )}
    </FileSelectTrigger>
  );
}
