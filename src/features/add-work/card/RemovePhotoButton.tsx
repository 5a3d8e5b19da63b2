import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useSubjectLabels } from '@/ui/controls/subject';

import { useWorkSetFrame } from '../set/EditableWorkSetContext';
import type { EditableWorkSetItem } from '../set/workSet';

/** Takes a photo that failed out of its set. */
export function RemovePhotoButton({ item }: { readonly item: EditableWorkSetItem }) {
  const { removeWorkItem } = useWorkSetFrame();
  const labelOf = useSubjectLabels();
  return (
    <SimpleButton
      accessibilityLabel={labelOf(t('removePhoto'))}
      onPress={() => void removeWorkItem(item)}
      style="outline"
    >
      {t('removePhoto')}
    </SimpleButton>
  );
}
