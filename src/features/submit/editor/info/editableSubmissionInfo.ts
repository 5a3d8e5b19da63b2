import { getCreditForProfile } from '@/domain/profile/permissions';
import type { Submission } from '@/domain/submissions/submission';
import type { Work } from '@/domain/works/work';
import { getStoredWork } from '@/features/add-work/set/workItems';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';

/** What the member says about a submission as a whole. */
export interface EditableSubmissionInfo {
  readonly title: string;
  readonly description: string;
  /** Goes along when the submission is sent; the service doesn't keep it before. */
  readonly copyrightDeclared: boolean;
  /** No offers of the publisher for this submission. */
  readonly optOutUpsells: boolean;
}

type StoredInfo = Pick<Submission, 'title' | 'description' | 'submitter' | 'workEntries' | 'optOutUpsells'>;

export function getInitialEditableSubmissionInfo(submission: StoredInfo): EditableSubmissionInfo {
  const { title, description, submitter, workEntries, optOutUpsells } = submission;
  const works = workEntries.map(({ work }) => work);
  return {
    title: title ?? '',
    description: description ?? '',
    copyrightDeclared: isProfileCopyrightHolder(submitter.id, works),
    optOutUpsells,
  };
}

/**
 * The same once the submission was read again. The declaration is stored nowhere: it only follows credits that say something
 * else since they were changed elsewhere, unless the member has contradicted them.
 */
export function followSubmissionInfo(
  { copyrightDeclared }: EditableSubmissionInfo,
  latest: StoredInfo,
  shownItems: readonly EditableWorkSetItem[],
): EditableSubmissionInfo {
  const isAddedHere = ({ tempWork }: EditableWorkSetItem) => tempWork._source.type !== 'initialCollection';
  const addedIds = shownItems.filter(isAddedHere).map((item) => getStoredWork(item)?.id);
  const others = latest.workEntries.map(({ work }) => work).filter(({ id }) => !addedIds.includes(id));
  const known = shownItems.flatMap((item) => (isAddedHere(item) ? [] : (getStoredWork(item) ?? [])));
  const [before, now] = [known, others].map((works) => isProfileCopyrightHolder(latest.submitter.id, works));
  const isFollowed = before !== now && before === copyrightDeclared;
  return { ...getInitialEditableSubmissionInfo(latest), ...(!isFollowed && { copyrightDeclared }) };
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
