import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { isNotFoundError } from '@/core/errors';
import { removeOnce, sendOrRefresh } from '@/core/requests/refusals';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { findReplacingOption, getActiveAndRetiredPricingOptions } from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { deleteCategoryPricingOption } from '@/features/publisher/pricingOptionApi';
import { fetchOrgCategory } from '@/features/publisher/publisherCallApi';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useTheme } from '@/ui/theme/themes';

interface RemovalOptions {
  readonly onRemoved: (option: PricingOption) => void;
  /** Told of all options, retired ones too, when somebody else has changed them. */
  readonly onRead: (options: readonly PricingOption[]) => void;
}

/** Takes options from a call, once the member has confirmed it. */
export function useOptionRemoval(category: SubmissionCategory, { onRemoved, onRead }: RemovalOptions) {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [{ loading, error }, submit, { reset }] = useSubmitRequest();
  const [option, setOption] = useState<PricingOption | null>(null);

  const readOptions = async () => {
    const call = { categoryId: category.id, includeDeletedOpts: true };
    const { pricingOptions = [] } = await fetchOrgCategory(apiClient, call);
    onRead(pricingOptions);
    return pricingOptions;
  };
  const removeStored = (removed: PricingOption) => {
    const readOnce = createOnce(readOptions);
    const removal = () =>
      removeOnce(
        () =>
          deleteCategoryPricingOption(apiClient, { pricingOptionId: removed.id, categoryId: category.id }),
        async () => findReplacingOption(removed, await readOnce(), category.pricingOptions ?? []),
      );
    return sendOrRefresh(removal, readOnce);
  };

  const remove = async (removed: PricingOption) => {
    if (loading) return; // whether another one may go depends on how this one ends
    setOption(removed);
    await submit(async () => {
      if (!(await isRemovalConfirmed(category, removed, colors.destructiveFg))) return;
      try {
        await removeStored(removed);
        onRemoved(removed);
      } catch (failure) {
        if (!isNotFoundError(failure)) throw failure;
        // Another one stands in its place by now.
        showActionFeedback({ type: 'error', message: t('pleaseTryAgain') });
      }
    });
  };
  return { error, remove, retry: () => (option ? remove(option) : undefined), reset };
}

/** Who asks again gets the first answer: a refused removal looks for the option, and then shows how all stand. */
function createOnce<TAnswer>(ask: () => Promise<TAnswer>): () => Promise<TAnswer> {
  let answer: Promise<TAnswer> | undefined;
  return () => (answer ??= ask());
}

async function isRemovalConfirmed(
  category: SubmissionCategory,
  option: PricingOption,
  confirmColor: string,
): Promise<boolean> {
  const { id, title, publishedDate, listingOnly, pricingOptions = [] } = category;
  const [active] = getActiveAndRetiredPricingOptions(pricingOptions, id);
  if (publishedDate && !listingOnly && active.length === 1) {
    await showAlertDialog({ title: t('cannotRemovePricingOption'), message: t('tooFewOptionsMessage') });
    return false;
  }
  return showConfirmDialog({
    title: t('removePricingOption'),
    message: t('removePricingOptionMessage', { optionTitle: option.title, categoryTitle: title }),
    confirmLabel: t('remove'),
    confirmColor,
  });
}
