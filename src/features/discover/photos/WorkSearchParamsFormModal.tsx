import { t } from '@/core/texts/translations';
import type { WorkSearchParams } from '@/features/photos/workSearchParams';
import { useSensitiveContentContext } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { FormModal } from '@/ui/dialogs/FormModal';

import { getSearchChanges } from './workSearchChanges';
import { WorkSearchParamsForm } from './WorkSearchParamsForm';

interface WorkSearchParamsFormModalProps {
  readonly searchParams: WorkSearchParams;
  readonly defaultParams: WorkSearchParams;
  readonly onChange: (changes: WorkSearchParams) => void;
  readonly onClose: () => void;
}

export function WorkSearchParamsFormModal(props: WorkSearchParamsFormModalProps) {
  const { searchParams, onChange, onClose } = props;
  const { alwaysShowSensitive } = useSensitiveContentContext();
  const defaults = {
    ...props.defaultParams,
    ...(alwaysShowSensitive && { excludeSensitiveContent: false }),
  };

  return (
    <FormModal
      defaultValues={{ ...defaults, ...searchParams }}
      onClose={onClose}
      onSubmit={(values) => onChange(getSearchChanges(values, { current: searchParams, defaults }))}
      submitLabel={t('apply')}
      title={t('searchFilters')}
    >
      <WorkSearchParamsForm />
    </FormModal>
  );
}
