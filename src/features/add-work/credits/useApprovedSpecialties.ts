import type { ApiClient } from '@/core/api/ApiClient';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import type { Specialty } from '@/domain/specialties/specialty';
import { fetchApprovedSpecialties } from '@/features/profile/profileApi';

/** Every specialty that the service knows; null until that is known. It is asked once for all fields. */
export function useApprovedSpecialties(): readonly Specialty[] | null {
  return useStoredFetcher({
    subject: 'approved',
    read: (state) => state.approvedSpecialties,
    load: loadSpecialties,
    revalidate: false,
  }).data;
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
