import type { ApiClient } from '@/core/api/ApiClient';
import { finishAutosaves } from '@/features/add-work/card/autosave';
import type { PricingOption } from '@/features/calls/pricingOption';

import { setSubmissionPricingOption } from '../submissionApi';
import { finishSubmissionInfo } from './info/submissionInfoSaves';

export interface OptionChoice {
  readonly option: PricingOption;
  readonly isProOption: boolean;
}

/** Before a submission goes to its publisher, the service has to have what the screen shows. */
export async function saveEdits(
  apiClient: ApiClient,
  submissionId: number,
  choice: OptionChoice | null,
): Promise<void> {
  await finishAutosaves();
  await finishSubmissionInfo(apiClient, submissionId);
  // The picker does not wait for its answer: its last save may have failed, also the one back to the first option.
  if (choice) await setSubmissionPricingOption(apiClient, submissionId, choice.option.id, choice.isProOption);
}
