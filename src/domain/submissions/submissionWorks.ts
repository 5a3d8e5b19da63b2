import type { Work } from '@/domain/works/work';

import type { SubmissionWorkEntry } from './submission';

/** The works of a submission in their order. Those that left with its last change of status still belong to it. */
export function getSubmissionWorks(
  workEntries: readonly Pick<SubmissionWorkEntry, 'order' | 'work' | 'deletedDate'>[],
  statusDate: number,
): Work[] {
  return workEntries
    .filter(({ deletedDate }) => !deletedDate || Math.abs(deletedDate - statusDate) < 1000)
    .sort((a, b) => a.order - b.order)
    .map(({ work }) => work);
}
