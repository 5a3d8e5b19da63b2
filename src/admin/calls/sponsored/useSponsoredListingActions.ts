import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useTheme } from '@/ui/theme/themes';

import {
  type CallForWorkSponsoredListing,
  deleteSponsoredListing,
  setSponsoredListingEnabled,
} from './sponsoredListingApi';

/** Switches a listing off or on, after a question. Without a change it gives null. */
export function useToggleSponsoredListingEnabled() {
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<CallForWorkSponsoredListing>();

  const toggleEnabled = async ({ id, enabled }: CallForWorkSponsoredListing) => {
    const action = enabled ? 'Disable' : 'Enable';
    const isSure = await showConfirmDialog({
      title: `${action} Listing`,
      message: `Are you sure you want to ${action.toLowerCase()} this listing?`,
      confirmLabel: action,
    });
    if (!isSure) return null;

    actions.start();
    try {
      const listing = await setSponsoredListingEnabled(apiClient, { listingId: id, enabled: !enabled });
      actions.success(listing);
      showActionFeedback({ type: 'info', message: 'Listing Updated' });
      return listing;
    } catch (error) {
      actions.fail(normalizeError(error));
      return null;
    }
  };
  return { toggleEnabled, req };
}

/** Deletes a listing, after a question, and says whether it is gone. */
export function useDeleteSponsoredListing() {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [req, submit] = useSubmitRequest();

  const deleteListing = async ({ id }: CallForWorkSponsoredListing) => {
    const isSure = await showConfirmDialog({
      title: 'Delete Listing',
      message: 'Are you sure you want to delete this listing?',
      confirmLabel: 'Delete',
      confirmColor: colors.destructiveFg,
    });
    if (!isSure) return false;

    const error = await submit(() => deleteSponsoredListing(apiClient, { listingId: id }));
    if (!error) showActionFeedback({ type: 'info', message: 'Listing Deleted' });
    return !error;
  };
  return { deleteListing, req };
}
