import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import type { PickedFile } from '@/ui/media/pickedFile';
import { useTheme } from '@/ui/theme/themes';

interface AttachButtonProps {
  readonly disabled: boolean;
  readonly isSending: boolean;
  readonly onSelect: (files: PickedFile[]) => void;
}

/** Adds photos, films and other files to a message. */
export function AttachButton({ disabled, isSending, onSelect }: AttachButtonProps) {
  const { colors } = useTheme();
  return (
    <FileSelectTrigger acceptAll allowFilePicker multiple onSelect={onSelect} subject="message">
      {(open, isPicking) => (
        <IconButton
          bg={colors.invertedBg}
          box={36}
          disabled={disabled}
          label={t('attachFile')}
          onPress={open}
        >
          {isPicking || isSending ? (
            <Spinner2 color={colors.invertedFg} />
          ) : (
            <PlusThinIcon color={colors.invertedFg} size={20} />
          )}
        </IconButton>
      )}
    </FileSelectTrigger>
  );
}
