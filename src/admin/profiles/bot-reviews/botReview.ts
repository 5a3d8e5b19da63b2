import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { camelCaseToTitleCase } from '@/core/texts/strings';
import type { ProfileSlug } from '@/domain/profile/profile';

/** What the automatic reviewer made of a profile. */
export interface BotReview {
  readonly id: number;
  /** "failure" for a run that came to no end; everything else has a review. */
  readonly status: string;
  readonly decision?: string | null;
  readonly score: number;
  readonly review: string;
  /** Says what went wrong. */
  readonly statusText: string;
  readonly dateCreated: number;
}

export function fetchBotReviews(apiClient: ApiClient, { slug }: ProfileSlug): Promise<BotReview[]> {
  return apiClient.getRequiredRecords<BotReview>(
    apiPath`/v2/admin/profiles/${slug}/bot-reviews`,
    'botReview',
  );
}

export const hasFailed = ({ status }: BotReview): boolean => status === 'failure';

/** "Completed - Approve (82)" */
export function getBotReviewHeading(entry: BotReview): string {
  const { status, decision, score } = entry;
  const text = `${camelCaseToTitleCase(status)} - ${camelCaseToTitleCase(decision ?? '')}`;
  return hasFailed(entry) ? text : `${text} (${score})`;
}
