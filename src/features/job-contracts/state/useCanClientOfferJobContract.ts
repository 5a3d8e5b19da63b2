import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { reportError } from '@/core/tracking/reportError';
import { fetchContractsForJobPostClient, JOB_CONTRACTS } from '@/domain/jobs/jobContractApi';
import type { JobPost } from '@/domain/jobs/jobPost';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { useRefocused } from '@/navigation/focus';

interface OfferParams {
  readonly isClient: boolean;
  readonly jobPost: Pick<JobPost, 'slug' | 'maxAcceptedContracts'>;
  readonly contractId: number;
}

/** Whether the client may make one more offer. Nobody is kept from it for want of an answer. */
export function useCanClientOfferJobContract({ isClient, jobPost, contractId }: OfferParams): boolean {
  const { slug: jobPostSlug, maxAcceptedContracts: places } = jobPost;
  const { req, refresh } = useFetcher(
    hasRoomForOffer,
    { jobPostSlug, places: places ?? 0, contractId },
    // The client may have made room by taking back another offer.
    { enabled: isClient && Boolean(places), about: JOB_CONTRACTS },
  );
  useRefocused(() => void refresh()); // or somebody else of the same business
  return !isClient || !places || (req.data ?? true);
}

interface Room {
  readonly jobPostSlug: string;
  readonly places: number;
  readonly contractId: number;
}

async function hasRoomForOffer(apiClient: ApiClient, { jobPostSlug, places, contractId }: Room) {
  try {
    const { data: contracts } = await fetchContractsForJobPostClient(apiClient, {
      jobPostSlug,
      status: 'offered_by_client',
      clientStatus: null,
      excludeClientStatus: null,
      moderationStatus: null,
      offset: 0,
      limit: 20,
    });
    const standing = contracts.filter(
      ({ id, moderationStatus, applicantProfile }) =>
        id !== contractId && moderationStatus !== 'rejected' && !hasLeftPelgra(applicantProfile),
    );
    return standing.length < places;
  } catch (error) {
    reportError(error);
    return true;
  }
}
