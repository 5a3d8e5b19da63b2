import { t } from '@/core/texts/translations';
import { AddFilesButton } from '@/features/add-work/add/AddFilesButton';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';

interface UploadMoreButtonProps {
  readonly disabled: boolean;
  readonly isFirstChoice: boolean;
  readonly isAdding: boolean;
  readonly setIsAdding: (isAdding: boolean) => void;
}

/** Brings photos of the phone into the step. */
export function UploadMoreButton(props: UploadMoreButtonProps) {
  const { disabled, isFirstChoice, isAdding, setIsAdding } = props;
  const { workItems, addWorks } = useEditableWorkSetContext();
  return (
    <AddFilesButton
      disabled={disabled || isAdding}
      loading={isAdding}
      onSelect={async (photos) => {
        setIsAdding(true);
        await addWorks(photos);
        setIsAdding(false);
      }}
      style={isFirstChoice ? 'primary' : 'outline'}
      textWeight={600}
    >
      {t(workItems.length > 0 ? 'uploadMore' : 'uploadPhotos')}
    </AddFilesButton>
  );
}
