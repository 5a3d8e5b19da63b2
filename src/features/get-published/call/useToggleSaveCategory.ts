import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { useStore } from '@/core/store/store';
import { invalidateLists } from '@/core/store/storedLists';
import { getCallSaveThing, saveCategory, unSaveCategory } from '@/domain/calls/callApi';
import { getCategoryBySlugs } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { markSavedCall, SAVED_CALLS } from '@/domain/calls/submissionCategoryStore';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { impact } from '@/platform/haptics';

/**
 * Gives the action that saves a call for later or forgets it again. It never fails, and tells whether the service knows
 * of the change. Calls that no list delivered are left alone, unless `abortIfMissingFromState` is `false`.
 */
export function useToggleSaveCategory({ abortIfMissingFromState = true } = {}) {
  const apiClient = useApiClient();
  const store = useStore();
  const redirect = useRedirectIfLoggedOut();

  return async (call: SubmissionCategory): Promise<boolean> => {
    if (redirect({ source: 'saveCategory' })) return false;
    impact();

    const stored = getCategoryBySlugs(
      store.getState().submissionCategoriesBySlugs,
      call.owner.slug,
      call.slug,
    );
    if (!stored && abortIfMissingFromState) {
      console.warn('Missing category', call.id);
      return false;
    }

    const isSaved = call.saved; // as the member sees it: a list may have read it earlier
    store.setState((state) => markSavedCall(state, call, !isSaved));

    let isDone = false;
    await sendWish(getCallSaveThing(call.id), {
      send: () => (isSaved ? unSaveCategory : saveCategory)(apiClient, { catId: call.id }),
      onSent() {
        isDone = true;
        // Who goes back to the saved calls finds them as they are now.
        store.setState((state) => ({ listsById: invalidateLists(state.listsById, SAVED_CALLS) }));
      },
      onRefused: (error) => console.log('Save failed', error),
    });
    return isDone;
  };
}
