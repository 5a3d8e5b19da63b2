import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { useWaitFor } from '@/ui/controls/openParts';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useTheme } from '@/ui/theme/themes';

interface ImageRemovalOptions {
  /** What the member calls it. */
  readonly imageType: string;
  readonly confirmLabel: string;
  readonly send: () => Promise<void>;
  readonly onRemoved?: () => void;
}

/** Takes a picture off a profile, once the member is sure. */
export function useImageRemoval({ imageType, confirmLabel, send, onRemoved }: ImageRemovalOptions) {
  const { colors, theme } = useTheme();
  const waitFor = useWaitFor();
  const [removal, submit] = useSubmitRequest<boolean>();

  /** Gives whether it is gone. */
  const removeNow = async () => {
    const error = await submit(async () => {
      await send();
      return true;
    });
    if (!error && onRemoved) onRemoved();
    return !error;
  };
  const remove = async () => {
    const isSure = await showConfirmDialog({
      title: t('removeImage', { imageType }),
      message: t('removeImageMessage', { imageType: imageType.toLowerCase() }),
      confirmLabel,
      confirmColor: colors.destructiveFg,
      theme,
    });
    if (!isSure) return;
    waitFor(removeNow());
  };
  return { removal, remove };
}
