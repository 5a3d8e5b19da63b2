import type { ReactNode } from 'react';

import type { ThirdPartyFile } from '@/domain/submissions/attachmentItems';

type FileOf<TType extends ThirdPartyFile['type']> = Extract<ThirdPartyFile, { type: TType }>['file'];

interface ThirdPartyChoosers {
  readonly openDropboxChooser: (() => void) | null;
  readonly openGoogleDriveChooser: (() => void) | null;
}

interface ThirdPartyAttachmentTriggersProps {
  readonly dropboxProps: {
    readonly fileType: 'files';
    readonly onSelect: (files: readonly FileOf<'dropbox'>[]) => void;
  };
  readonly googleDriveProps: {
    readonly allowMultiple: true;
    readonly pickerTitle: string;
    readonly onSelect: (files: readonly FileOf<'drive'>[]) => void;
  };
  readonly children: (choosers: ThirdPartyChoosers) => ReactNode;
}

/** The choosers of cloud drives. A phone has them in its own file picker. */
export function ThirdPartyAttachmentTriggers({ children }: ThirdPartyAttachmentTriggersProps) {
  return children({ openDropboxChooser: null, openGoogleDriveChooser: null });
}
