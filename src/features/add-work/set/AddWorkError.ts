import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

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

/** For a stored work that doesn't name the profile: who posted it, and took their name off, needs to ask nobody for it. */
export function createNoCreditError(
  { uploaderProfileId }: Pick<Work, 'uploaderProfileId'>,
  { id }: Pick<Profile, 'id'>,
  canEdit: boolean,
): AddWorkError {
  return new AddWorkError(canEdit || id === uploaderProfileId ? 'canEditNoCredit' : 'addedByOther');
}

/** An error that says already what went wrong with the work stays as it is. */
export function toAddWorkError(error: Error, errorCode: AddWorkErrorCode): AddWorkError {
  return error instanceof AddWorkError ? error : new AddWorkError(errorCode, error);
}
