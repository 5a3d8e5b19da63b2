import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { fetchApprovedSpecialties } from '@/domain/profile/profileApi';
import type { Specialty } from '@/domain/specialties/specialty';
import { useCatchUp } from '@/ui/loading/useCatchUp';

/**
 * Every specialty that the service knows; null until that is known. It is asked once for all fields, and again when the
 * network is back: without the list nobody can write a specialty of their own.
 */
export function useApprovedSpecialties({ enabled = true } = {}): readonly Specialty[] | null {
  const { data, error, refresh } = useStoredFetcher({
    subject: enabled ? 'approved' : null,
    read: (state) => state.approvedSpecialties,
    load: loadSpecialties,
    revalidate: false,
  });
  useCatchUp(() => void refresh(), isUnanswered(error));
  return data;
}

async function loadSpecialties(apiClient: ApiClient) {
  try {
    const approvedSpecialties = await fetchApprovedSpecialties(apiClient);
    return () => ({ approvedSpecialties });
  } catch (error) {
    console.error('Failed to load the approved specialties', error);
    throw error;
  }
}
