import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { applyTypedListChanges } from '@/core/requests/applyListChanges';
import { changeStored } from '@/core/requests/changeStored';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { getCallThing } from '@/domain/calls/callApi';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { addSubmissionCategoriesToStoreState } from '@/domain/calls/submissionCategoryStore';
import { fetchOrgCategory, quickEditCategory } from '@/features/publisher/publisherCallApi';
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
  const [filled] = useState(() => getQuickEditForm(category));
  const store = useStore();
  const [submitState, send] = useSubmitRequest(onSaveCategory);

  const save = (form: QuickEditForm, changed: Partial<QuickEditForm>) => {
    const values = readQuickEditForm(form);
    const errors = getQuickEditErrors(values);
    if (errors) return errors;

    const { id: categoryId } = category;
    const changes = Object.fromEntries(
      Object.entries(values).filter(([name]) => Object.hasOwn(changed, name)),
    );
    return send(async () => {
      const saved = await changeStored(
        getCallThing(categoryId),
        () => fetchOrgCategory(apiClient, { categoryId }),
        (stored) => {
          const latest = readQuickEditForm(getQuickEditForm({ ...category, ...stored }));
          const adminTags =
            changed.adminTags === undefined
              ? latest.adminTags
              : applyTypedListChanges(stored.adminTags ?? [], filled.adminTags, changed.adminTags);
          return quickEditCategory(apiClient, {
            categoryId,
            values: { ...latest, ...changes, adminTags },
          });
        },
      );
      store.setState(({ submissionCategoriesBySlugs }) =>
        addSubmissionCategoriesToStoreState({ submissionCategoriesBySlugs }, [saved]),
      );
      onSaveCategory();
    });
  };

  return (
    <FormModal<QuickEditForm>
      cancelLabel={t('cancel')}
      defaultValues={filled}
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
