import { getApiUserErrorCode } from '@/core/api/ApiError';
import { normalizeError } from '@/core/errors';

export type AddSubmissionWorkErrorCode =
  | 'invalidExtension'
  | 'doesNotMeetImageRequirements'
  | 'submissionExclusivityRequired'
  | 'submissionExclusivityTaken'
  | 'submissionWorkCannotBePublic'
  | 'submissionWorkUnauthorized'
  | 'deletedCannotSubmit'
  | 'creditedCannotSubmit'
  | 'addSubmissionWorkFailure';

/** Why a work can't be part of a submission. */
export class AddSubmissionWorkError extends Error {
  override readonly name = 'AddSubmissionWorkError';
  readonly errorCode: AddSubmissionWorkErrorCode;
  readonly rootCause: Error | undefined;

  constructor(errorCode: AddSubmissionWorkErrorCode, rootCause?: Error) {
    super(`Unable to add submission work (${errorCode})`);
    this.errorCode = errorCode;
    this.rootCause = rootCause;
  }
}

const codesByErrorType = new Map<string | null, AddSubmissionWorkErrorCode>([
  ['doesNotMeetImageRequirements', 'doesNotMeetImageRequirements'],
  ['badImageFormat', 'invalidExtension'],
  ['addSubmissionWorkExclusivityRequiredViolation', 'submissionExclusivityRequired'],
  ['addSubmissionWorkExclusivityTakenViolation', 'submissionExclusivityTaken'],
  ['submissionWorkCannotBePublic', 'submissionWorkCannotBePublic'],
  ['submissionWorkUnauthorized', 'submissionWorkUnauthorized'],
]);

/** What the service refused, or that adding the work failed. */
export function normalizeAddSubmissionWorkError(thrown: unknown): AddSubmissionWorkError {
  const error = normalizeError(thrown);
  const errorCode = codesByErrorType.get(getApiUserErrorCode(error)) ?? 'addSubmissionWorkFailure';
  return new AddSubmissionWorkError(errorCode, error);
}
