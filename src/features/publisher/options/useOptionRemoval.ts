import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/features/calls/pricingOption';
import { getActiveAndRetiredPricingOptions } from '@/features/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { deleteCategoryPricingOption } from '@/features/publisher/pricingOptionApi';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useTheme } from '@/ui/theme/themes';

/** Takes options from a call, once the member has confirmed it. */
export function useOptionRemoval(category: SubmissionCategory, onRemoved: (option: PricingOption) => void) {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [{ loading, error }, { start, success, fail, reset }] = useRequestReducer<true>();
  const [option, setOption] = useState<PricingOption | null>(null);

  const remove = async (removed: PricingOption) => {
    if (loading) return; // whether another one may go depends on how this one ends
    setOption(removed);
    start();
    try {
      if (!(await isRemovalConfirmed(category, removed, colors.destructiveFg))) {
        reset();
        return;
      }
      await deleteCategoryPricingOption(apiClient, { pricingOptionId: removed.id, categoryId: category.id });
    } catch (error) {
      const failure = normalizeError(error);
      // An option that isn't there was removed before, perhaps by a request whose answer got lost.
      if (failure.name !== 'ApiNotFoundError') {
        fail(failure);
        return;
      }
    }
    success(true);
    onRemoved(removed);
  };
  return { error, remove, retry: () => (option ? remove(option) : undefined), reset };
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
