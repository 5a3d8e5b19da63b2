import type { ApiClient } from '@/core/api/ApiClient';
import { normalizeError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import { getMatchingWorkFromFile } from '@/domain/works/workUploadApi';
import type { PickedFile } from '@/ui/media/pickedFile';

import { AddWorkError } from './AddWorkError';
import { isInterruption } from './createPatience';
import { createTempWorkFromSource } from './tempWork';
import type { ItemValidation, ValidatingWorkItem, WorkSetRules, WorkSource } from './workSet';
import type { WorkSetTools } from './workSetTools';

/** Puts what the member picked into the set, all at once and in their order. */
export async function addTempWorks(
  { dispatch }: Pick<WorkSetTools, 'dispatch'>,
  {
    sources,
    ...owners
  }: { readonly sources: readonly WorkSource[]; readonly forProfile: Profile; readonly uploader: Profile },
): Promise<void> {
  const tempWorks = await Promise.all(
    sources.map((source) => createTempWorkFromSource({ ...owners, source })),
  );
  dispatch({ type: 'TEMP_WORKS_ADDED', tempWorks });
}

/** Checks every item that waits for it, one after another. The works of the collection appear together. */
export async function validateWorkItems(tools: WorkSetTools, rules: WorkSetRules): Promise<void> {
  const { dispatch, getItemsById } = tools;
  const items = Object.values(getItemsById()).filter(
    (item) => item.status === 'validating' && item.validationStatus === 'queued',
  ) as ValidatingWorkItem[];
  if (items.length === 0) return;
  dispatch({ type: 'VALIDATIONS_STARTED', itemIds: items.map(({ id }) => id) });

  const initialValidations: ItemValidation[] = [];
  for (const item of items) {
    const validation = await validateWorkItem(tools, item, rules);
    if (item.tempWork._source.type === 'initialCollection') initialValidations.push(validation);
    else dispatch({ type: 'VALIDATIONS_COMPLETED', validations: [validation] });
  }
  if (initialValidations.length > 0) {
    dispatch({ type: 'VALIDATIONS_COMPLETED', validations: initialValidations });
  }
}

async function validateWorkItem(
  { apiClient }: WorkSetTools,
  { id: itemId, tempWork }: ValidatingWorkItem,
  { validateTempWork, validateSyncedWork }: WorkSetRules,
): Promise<ItemValidation> {
  const error = applyRule(() => validateTempWork(tempWork));
  if (error) return { itemId, error };

  const source = tempWork._source;
  switch (source.type) {
    case 'file':
      try {
        const found = await findStoredFile(apiClient, source.file);
        if (!found) return { itemId };
        const { work, ...flags } = found;
        return {
          itemId,
          work,
          fileInfo: flags.fileInfo,
          error: applyRule(() => validateSyncedWork(work, flags)),
        };
      } catch (failure) {
        // Without a connection the member goes on; the file is checked before it is sent.
        return isInterruption(failure)
          ? { itemId, isFileUnchecked: true }
          : { itemId, error: normalizeError(failure) };
      }
    case 'portfolio': {
      const { work } = source;
      return { itemId, work, error: applyRule(() => validateSyncedWork(work)) };
    }
    case 'initialCollection': {
      const { work, entry, securityInfo } = source.item;
      const ruleError = applyRule(() => validateSyncedWork(work, securityInfo));
      return { itemId, work, collectionEntry: entry, error: ruleError };
    }
    default:
      return { itemId };
  }
}

/** A file that the service has already need not be sent. */
export async function findStoredFile(apiClient: ApiClient, file: PickedFile) {
  try {
    return await getMatchingWorkFromFile(apiClient, file);
  } catch (error) {
    throw new AddWorkError('fileCheckFailed', normalizeError(error));
  }
}

/** A rule gives its error or throws it. */
export function applyRule(rule: () => Error | null): Error | null {
  try {
    return rule();
  } catch (error) {
    return normalizeError(error);
  }
}
