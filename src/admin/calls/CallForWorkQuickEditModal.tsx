import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { addSubmissionCategoriesToStoreState } from '@/features/calls/submissionCategoryStore';
import { quickEditCategory } from '@/features/publisher/publisherCallApi';
import { FormModal } from '@/ui/dialogs/FormModal';

import { CallQuickEditFields } from './CallQuickEditFields';
import {
  getQuickEditErrors,
  getQuickEditForm,
  type QuickEditForm,
  readQuickEditForm,
} from './quickEditValues';

interface CallForWorkQuickEditModalProps {
  readonly category: SubmissionCategory;
  readonly onSaveCategory: () => void;
  readonly onClose: () => void;
}

/** Lets staff mend a call without its whole form. */
export function CallForWorkQuickEditModal(props: CallForWorkQuickEditModalProps) {
  const { category, onSaveCategory, onClose } = props;
  const apiClient = useApiClient();
  const store = useStore();
  const [submitState, actions] = useRequestReducer();

  const save = async (form: QuickEditForm) => {
    const values = readQuickEditForm(form);
    const errors = getQuickEditErrors(values);
    if (errors) return errors;

    actions.start();
    try {
      const saved = await quickEditCategory(apiClient, { categoryId: category.id, values });
      store.setState(({ submissionCategoriesBySlugs }) =>
        addSubmissionCategoriesToStoreState({ submissionCategoriesBySlugs }, [saved]),
      );
      actions.success(null);
      onSaveCategory();
      return null;
    } catch (error) {
      const failure = normalizeError(error);
      actions.fail(failure);
      return failure;
    }
  };

  return (
    <FormModal<QuickEditForm>
      cancelLabel={t('cancel')}
      defaultValues={() => getQuickEditForm(category)}
      onClose={onClose}
      onSubmit={save}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('editCategory')}
    >
      <CallQuickEditFields />
    </FormModal>
  );
}

export { CallForWorkQuickEditModal as CallForWorkQuickEditModalClient };
