import { useApiClient } from '@/core/AppContext';
import { removeOnce } from '@/core/requests/refusals';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useTheme } from '@/ui/theme/themes';

import {
  type CallForWorkSponsoredListing,
  deleteSponsoredListing,
  fetchSponsoredListingsForCallForWork,
  setSponsoredListingEnabled,
} from './sponsoredListingApi';

/** Switches a listing off or on, after a question. Without a change it gives null; a refusal reads the listings again. */
export function useToggleSponsoredListingEnabled(refresh: () => unknown) {
  const apiClient = useApiClient();
  const [req, submit] = useSubmitRequest(refresh);

  const toggleEnabled = async ({ id, enabled }: CallForWorkSponsoredListing) => {
    if (!(await confirmAction(t(enabled ? 'disable' : 'enable')))) return null;

    let listing: CallForWorkSponsoredListing | null = null;
    const error = await submit(async () => {
      listing = await setSponsoredListingEnabled(apiClient, { listingId: id, enabled: !enabled });
    });
    if (!error) showActionFeedback({ type: 'info', message: t('listingUpdated') });
    return listing;
  };
  return { toggleEnabled, req };
}

/** Deletes a listing of a call, after a question, and says whether it is gone. */
export function useDeleteSponsoredListing(callForWorkId: number, refresh: () => unknown) {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [req, submit] = useSubmitRequest(refresh);

  const deleteListing = async ({ id }: CallForWorkSponsoredListing) => {
    if (!(await confirmAction(t('delete'), colors.destructiveFg))) return false;

    const find = async () => {
      const all = { callForWorkId, includeExpired: true };
      const listings = await fetchSponsoredListingsForCallForWork(apiClient, all);
      return listings.find((listing) => listing.id === id);
    };
    const error = await submit(() =>
      removeOnce(() => deleteSponsoredListing(apiClient, { listingId: id }), find),
    );
    if (!error) showActionFeedback({ type: 'info', message: t('listingDeleted') });
    return !error;
  };
  return { deleteListing, req };
}

const confirmAction = (action: string, confirmColor?: string) =>
  showConfirmDialog({
    title: t('decideOnListing', { action }),
    message: t('decideOnListingConfirm', { action: action.toLowerCase() }),
    confirmLabel: action,
    confirmColor,
  });
