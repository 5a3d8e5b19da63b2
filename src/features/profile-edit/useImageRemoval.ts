import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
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
  const [removal, { start, success, fail }] = useRequestReducer<boolean>();

  const remove = async () => {
    const isSure = await showConfirmDialog({
      title: t('removeImage', { imageType }),
      message: t('removeImageMessage', { imageType: imageType.toLowerCase() }),
      confirmLabel,
      confirmColor: colors.destructiveFg,
      theme,
    });
    if (!isSure) return;
    start();
    try {
      await send();
      success(true);
      if (onRemoved) onRemoved();
    } catch (error) {
      fail(normalizeError(error));
    }
  };
  return { removal, remove };
}
