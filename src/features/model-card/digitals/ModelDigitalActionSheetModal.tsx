import { t } from '@/core/texts/translations';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';

interface ModelDigitalActionSheetModalProps {
  readonly digital: ProfileModelDigital;
  readonly onSelectFile: () => void;
  readonly onSetHasSensitiveContent: (digital: ProfileModelDigital, value: boolean) => void;
  readonly onClose: () => void;
}

export function ModelDigitalActionSheetModal(props: ModelDigitalActionSheetModalProps) {
  const { digital, onSelectFile, onSetHasSensitiveContent, onClose } = props;
  const isMarked = digital.attachment?.hasSensitiveContent ?? false;
  return (
    <ActionSheetModal onClose={onClose}>
      <ActionSheetItem icon={PhotosIcon} onSelect={onSelectFile}>
        {t('uploadNew')}
      </ActionSheetItem>
      <ActionSheetItem
        icon={isMarked ? SensitiveContentIcon : SensitiveContentShowingIcon}
        onSelect={() => onSetHasSensitiveContent(digital, !isMarked)}
      >
        {t(isMarked ? 'doesNotContainNudity' : 'containsNudity')}
      </ActionSheetItem>
    </ActionSheetModal>
  );
}
