import { ApiError } from '@/core/api/ApiError';
import { isRecord } from '@/core/errors';
import { reportError } from '@/core/tracking/reportError';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';

import type { SubmissionValidation } from '../submissionValidation';

interface SubmitAttempt {
  readonly category: Submission['category'];
  readonly selectedPricingOption: PricingOption | null;
  readonly validation: SubmissionValidation;
  readonly workItems: readonly EditableWorkSetItem[];
}

/** When the service refuses what the checklist took for complete, somebody has to see why. */
export function reportSubmitFailure(error: unknown, attempt: SubmitAttempt): void {
  const data = error instanceof ApiError ? error.json?.data : null;
  if (!isRecord(data) || data.errorType !== 'submissionFailed') {
    reportError(error);
    return;
  }

  const { category, selectedPricingOption, validation, workItems } = attempt;
  const { openDate, closeDate, exclusivityRequired, imageRequirements, pricingOptions } = category;
  const refusal = new Error(`Invalid submission: ${String((data as Record<string, unknown>).exceptionName)}`);
  refusal.name = 'SubmissionValidationError';
  reportError(refusal, {
    extra: {
      openDate,
      closeDate,
      exclusivityRequired,
      imageRequirements,
      pricingOptions,
      minImages: selectedPricingOption?.minImages,
      maxImages: selectedPricingOption?.maxImages,
      validation,
      itemCount: workItems.length,
      statuses: workItems.map(({ status }) => status),
      selectedPricingOption,
    },
  });
}
