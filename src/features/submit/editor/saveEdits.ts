import type { ApiClient } from '@/core/api/ApiClient';
import { finishAutosaves } from '@/features/add-work/card/autosave';
import type { PricingOption } from '@/features/calls/pricingOption';

import type { Submission } from '../submission';
import { setSubmissionPricingOption } from '../submissionApi';
import { finishSubmissionInfo } from './info/submissionInfoSaves';

interface Edits {
  readonly submission: Submission;
  readonly selectedPricingOption: PricingOption | null;
  readonly isProOption: boolean;
}

/** Before a submission goes to its publisher, the service has to have what the screen shows. */
export async function saveEdits(apiClient: ApiClient, edits: Edits): Promise<void> {
  const { submission, selectedPricingOption: option, isProOption } = edits;
  await finishAutosaves();
  await finishSubmissionInfo(apiClient, submission.id);
  // The picker does not wait for its answer.
  const isChanged = option?.id !== submission.pricingOption?.id || isProOption !== submission.isProOption;
  if (option && isChanged) await setSubmissionPricingOption(apiClient, submission.id, option.id, isProOption);
}
