import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useFetcher } from '@/core/requests/useFetcher';
import type { Invite } from '@/features/network/invite';

/** Undefined while it is on its way, null where it could not be loaded. */
export type TeamInvite = Invite | null | undefined;

/** Whoever holds its token can claim a profile: keep it out of logs and reports. */
export function fetchSubmissionTeamInvite(
  apiClient: ApiClient,
  { submissionId }: { readonly submissionId: number },
): Promise<Invite> {
  return apiClient.getRequiredRecord<Invite>(apiPath`/v2/submissions/${submissionId}/team-invite`, 'invite');
}

interface TeamInviteParams {
  /** Asks for nothing while it is empty. */
  readonly forProfileSlug: string | null | undefined;
  readonly submissionId: number;
}

/** The link that lets the team of a submission verify its credits. */
export function useSubmissionTeamInviteFetcher(params: TeamInviteParams) {
  const { req, refresh } = useFetcher(fetchInviteOfSubmission, params, {
    enabled: Boolean(params.forProfileSlug),
  });
  // The link of the submission before would let its team claim what belongs to this one's.
  const isCurrent = req.data?.submissionId === params.submissionId;
  const missing = req.error && !req.loading ? null : undefined;
  return { teamInvite: isCurrent && req.data ? req.data.invite : missing, refreshInvite: refresh };
}

async function fetchInviteOfSubmission(apiClient: ApiClient, { submissionId }: TeamInviteParams) {
  return { submissionId, invite: await fetchSubmissionTeamInvite(apiClient, { submissionId }) };
}
