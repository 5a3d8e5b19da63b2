export type AddWorkErrorCode =
  | 'imageTooSmall'
  | 'deleted'
  | 'canEditNoCredit'
  | 'addedByOther'
  | 'alreadyAdded'
  | 'fileCheckFailed'
  | 'validationFailed'
  | 'imageLoadFailed'
  | 'uploadFailed'
  | 'syncFailed'
  | 'removeFailed'
  | 'reAddFailed'
  | 'addSelfCreditFailed'
  | 'removeSelfCreditFailed';

/** Why an item of a work set failed. A rule of the set's purpose stands in the root cause. */
export class AddWorkError extends Error {
  override readonly name = 'AddWorkError';
  readonly errorCode: AddWorkErrorCode;
  readonly rootCause: Error | undefined;

  constructor(errorCode: AddWorkErrorCode, rootCause?: Error) {
    super(`Unable to add work (${errorCode})`);
    this.errorCode = errorCode;
    this.rootCause = rootCause;
  }
}

/** An error that says already what went wrong with the work stays as it is. */
export function toAddWorkError(error: Error, errorCode: AddWorkErrorCode): AddWorkError {
  return error instanceof AddWorkError ? error : new AddWorkError(errorCode, error);
}
