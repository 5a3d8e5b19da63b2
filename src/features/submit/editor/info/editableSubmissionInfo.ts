import { getCreditForProfile } from '@/domain/profile/permissions';
import type { Submission } from '@/domain/submissions/submission';
import type { Work } from '@/domain/works/work';

/** What the member says about a submission as a whole. */
export interface EditableSubmissionInfo {
  readonly title: string;
  readonly description: string;
  /** Goes along when the submission is sent; the service doesn't keep it before. */
  readonly copyrightDeclared: boolean;
  /** No offers of the publisher for this submission. */
  readonly optOutUpsells: boolean;
}

export function getInitialEditableSubmissionInfo(
  submission: Pick<Submission, 'title' | 'description' | 'submitter' | 'workEntries' | 'optOutUpsells'>,
): EditableSubmissionInfo {
  const { title, description, submitter, workEntries, optOutUpsells } = submission;
  const works = workEntries.map(({ work }) => work);
  return {
    title: title ?? '',
    description: description ?? '',
    copyrightDeclared: isProfileCopyrightHolder(submitter.id, works),
    optOutUpsells,
  };
}

/** Whether a profile's credits say that it holds the copyright of all these works. */
export function isProfileCopyrightHolder(
  profileId: number,
  works: readonly Pick<Work, 'credits'>[],
): boolean {
  return (
    works.length > 0 &&
    works.every(({ credits }) => Boolean(getCreditForProfile(credits, profileId)?.copyrightHolder))
  );
}
