import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRequiredRecord } from '@/core/api/apiRecords';

import type { WorkSlug } from './workApi';
import type { WorkMetadata } from './workMetadata';

export function getWorkMetadata(apiClient: ApiClient, { slug }: WorkSlug): Promise<WorkMetadata | null> {
  return apiClient.getRecord<WorkMetadata>(apiPath`/v2/works/${slug}/metadata`, 'workMetadata');
}

/** Starts the analysis if the work had none yet. */
export function getOrProcessWorkMetadata(apiClient: ApiClient, { slug }: WorkSlug): Promise<WorkMetadata> {
  const path = apiPath`/v2/works/${slug}/get-or-process-metadata`;
  return apiClient.getRequiredRecord<WorkMetadata>(path, 'workMetadata');
}

interface ProcessWorkMetadataOptions {
  readonly minConfidenceLevel?: number;
  readonly maxLabels?: number;
  readonly processExif?: boolean;
  readonly minClassifierProbability?: number;
  readonly overwriteExistingAutoClassifications?: boolean;
}

/** Runs the analysis once more. */
export async function processWorkMetadata(
  apiClient: ApiClient,
  { slug, opts = {} }: WorkSlug & { readonly opts?: ProcessWorkMetadataOptions },
): Promise<WorkMetadata> {
  const answer = await apiClient.post(apiPath`/v2/works/${slug}/process-metadata`, opts);
  return extractRequiredRecord(answer, 'workMetadata', 'Expecting WorkMetadata in response');
}
