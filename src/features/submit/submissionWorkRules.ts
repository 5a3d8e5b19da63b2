import type { LoggedInSession } from '@/core/session/session';
import type { CallImageRequirement, SubmissionCategory } from '@/domain/calls/submissionCategory';
import { canEditWork, getCreditForProfile } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { AddSubmissionWorkError } from '@/domain/submissions/AddSubmissionWorkError';
import type { Submission } from '@/domain/submissions/submission';
import type { Work } from '@/domain/works/work';
import { AddWorkError, createNoCreditError } from '@/features/add-work/set/AddWorkError';
import type {
  InitialCollectionItem,
  TempWork,
  WorkSecurityFlags,
  WorkSetRules,
} from '@/features/add-work/set/workSet';

/** How far the proportions of an image may be from those that a call asks for. */
const RATIO_TOLERANCE = 0.1;
const extensionAliases = new Map([
  ['jpg', 'jpeg'],
  ['tif', 'tiff'],
]);

type CallWithImageRules = Pick<
  SubmissionCategory,
  'allowedExtensions' | 'imageRequirements' | 'strictImageRequirements'
>;

/** Looks at a picture before its upload: what the service would refuse need not travel there. */
export function validateTempWorkForSubmission(
  { width, height, _source }: Pick<TempWork, 'width' | 'height' | '_source'>,
  call: CallWithImageRules,
): AddSubmissionWorkError | null {
  const { allowedExtensions, imageRequirements, strictImageRequirements: isStrict } = call;
  if (
    _source.type === 'file' &&
    allowedExtensions.length > 0 &&
    !isNameAllowed(_source.file.name, allowedExtensions)
  ) {
    return new AddSubmissionWorkError('invalidExtension');
  }

  const isMeasured = Boolean(width && height);
  const fits = imageRequirements.some((requirement) => doesSizeFit({ width, height }, requirement, isStrict));
  return isMeasured && imageRequirements.length > 0 && !fits
    ? new AddSubmissionWorkError('doesNotMeetImageRequirements')
    : null;
}

/** Then a strict call can only have refused its proportions. */
export const isLargeEnough = (
  size: Pick<TempWork, 'width' | 'height'>,
  { imageRequirements }: Pick<CallWithImageRules, 'imageRequirements'>,
): boolean => imageRequirements.some((requirement) => doesSizeFit(size, requirement, false));

function isNameAllowed(name: string | undefined, extensions: readonly string[]): boolean {
  const lowerName = name?.toLowerCase() ?? '';
  return extensions
    .flatMap((extension) => [extension, extensionAliases.get(extension) ?? extension])
    .some((extension) => lowerName.endsWith(`.${extension}`));
}

function doesSizeFit(
  { width, height }: { readonly width: number; readonly height: number },
  requirement: Partial<CallImageRequirement>,
  isStrict: boolean,
): boolean {
  const { minWidthPixels, maxWidthPixels, minHeightPixels, maxHeightPixels } = requirement;
  const isInRange =
    width >= (minWidthPixels || 0) &&
    width <= (maxWidthPixels || Infinity) &&
    height >= (minHeightPixels || 0) &&
    height <= (maxHeightPixels || Infinity);
  if (!isInRange || !isStrict) return isInRange;
  if (!minWidthPixels || !minHeightPixels || minWidthPixels === minHeightPixels) return true;

  const hasOrientation = minWidthPixels > minHeightPixels ? width > height : height > width;
  return hasOrientation && Math.abs(minHeightPixels / minWidthPixels - height / width) < RATIO_TOLERANCE;
}

/** Whether a stored work may go into the submission; an `AddWorkError` is one that the member can mend. */
export function validateWorkForSubmission(
  work: Work,
  securityInfo: WorkSecurityFlags | null | undefined,
  submitter: Pick<Profile, 'id'>,
  editorSession: LoggedInSession,
  { exclusivityRequired }: Pick<SubmissionCategory, 'exclusivityRequired'>,
): AddSubmissionWorkError | AddWorkError | null {
  const canEdit = securityInfo ? securityInfo.canEdit : canEditWork(editorSession, work);
  if (work.deletedDate) {
    return canEdit ? new AddWorkError('deleted') : new AddSubmissionWorkError('deletedCannotSubmit');
  }
  if (!getCreditForProfile(work.credits, submitter.id)) return createNoCreditError(work, submitter, canEdit);

  if (!canEditWork(editorSession, work, { ignoreLocks: true })) {
    return new AddSubmissionWorkError('creditedCannotSubmit');
  }
  if (exclusivityRequired && !work.isPrivate) {
    return new AddSubmissionWorkError('submissionWorkCannotBePublic');
  }
  if (exclusivityRequired && securityInfo && !securityInfo.canSubmitExclusive) {
    return new AddSubmissionWorkError('submissionExclusivityRequired');
  }
  return securityInfo && !securityInfo.canSubmitNonExclusive
    ? new AddSubmissionWorkError('submissionExclusivityTaken')
    : null;
}

/** What a call takes of the photos that this profile submits. */
export const getSubmissionWorkRules = (
  submitter: Pick<Profile, 'id'>,
  editorSession: LoggedInSession,
  call: SubmissionCategory,
): WorkSetRules => ({
  validateTempWork: (tempWork) => validateTempWorkForSubmission(tempWork, call),
  validateSyncedWork: (work, securityInfo) =>
    validateWorkForSubmission(work, securityInfo, submitter, editorSession, call),
});

/** What a work set starts with when a submission is opened again. */
export function getInitialCollectionFromSubmission(
  { workEntries }: Pick<Submission, 'workEntries'>,
  editorSession: LoggedInSession,
): InitialCollectionItem[] {
  return workEntries.map(({ id, order, work, exclusivityTaken }) => ({
    work,
    entry: { id, order },
    securityInfo: {
      canView: true,
      canEdit: canEditWork(editorSession, work),
      canChangePublicStatus: true,
      canSubmitExclusive: !exclusivityTaken,
      canSubmitNonExclusive: !exclusivityTaken,
      fileInfo: null,
    },
  }));
}
