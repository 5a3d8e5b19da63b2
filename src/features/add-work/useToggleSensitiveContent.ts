import { useApiClient } from '@/core/AppContext';
import { setSensitiveContent } from '@/domain/works/workApi';
import {
  getWorkSupportRequest,
  useSensitiveContentFailureAlert,
} from '@/features/safety/sensitive-content/useSensitiveContentFailureAlert';

/** Gives what marks a work as sensitive, or not. It tells failures itself: load the work again in any case. */
export function useToggleSensitiveContent() {
  const apiClient = useApiClient();
  const tellFailure = useSensitiveContentFailureAlert();

  return async (change: { readonly slug: string; readonly hasSensitiveContent: boolean }) => {
    try {
      await setSensitiveContent(apiClient, change);
    } catch (error) {
      void tellFailure(error, getWorkSupportRequest(change.slug));
    }
  };
}
