import { useState } from 'react';

import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { RearrangeWorkItems } from '@/features/add-work/rearrange/RearrangeWorkItems';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';
import { FormModal } from '@/ui/dialogs/FormModal';

interface RearrangeWorkItemsModalProps {
  readonly items: readonly EditableWorkSetItem[];
  readonly onSave: (itemIds: readonly number[]) => Promise<void>;
  readonly onCancel: () => void;
}

export function RearrangeWorkItemsModal({ items, onSave, onCancel }: RearrangeWorkItemsModalProps) {
  // Uploads that end meanwhile change the items, but not which ones there are.
  const [shownItems] = useState(items);
  const [order, setOrder] = useState<readonly number[]>(() => items.map(({ id }) => id));
  const [submitState, send] = useSubmitRequest();

  return (
    <FormModal
      handleScroll={false}
      onClose={onCancel}
      onSubmit={() => send(() => onSave(order))}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('tapAndDragToRearrange')}
    >
      <RearrangeWorkItems items={shownItems} onChangeOrder={setOrder} />
    </FormModal>
  );
}
