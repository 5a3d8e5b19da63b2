import type { ApiClient } from '@/core/api/ApiClient';
import type { LoggedInSession } from '@/core/session/session';
import { fetchProfileAccount } from '@/domain/profile/profileApi';
import type { SubmissionCheckoutData } from '@/domain/submissions/submission';
import { fetchSubmissionCheckoutData } from '@/domain/submissions/submissionApi';

export interface Checkout extends SubmissionCheckoutData {
  /** Whose saved card and addresses count, where that is not the viewer. */
  readonly submitterSession: LoggedInSession | null;
}

interface CheckoutParams {
  readonly submissionId: number;
  /** What the member declared about the copyright. */
  readonly copyrightHolder: boolean | null;
  readonly viewerId: number;
}

export async function fetchCheckout(
  apiClient: ApiClient,
  { submissionId, copyrightHolder, viewerId }: CheckoutParams,
): Promise<Checkout> {
  const data = await fetchSubmissionCheckoutData(apiClient, { submissionId, copyrightHolder });
  const { id, slug } = data.submission.submitter;
  const submitterSession = id === viewerId ? null : await fetchProfileAccount(apiClient, { slug });
  return { ...data, submitterSession };
}
