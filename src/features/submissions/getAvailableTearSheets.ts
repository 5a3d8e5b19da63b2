import type { Submission, SubmissionAttachment } from '@/domain/submissions/submission';

/** The proofs of publication that the submitter may see by now. */
export const getAvailableTearSheets = ({
  tearSheets,
}: Pick<Submission, 'tearSheets'>): SubmissionAttachment[] =>
  tearSheets.filter(({ availableDate }) => availableDate <= Date.now()).map(({ attachment }) => attachment);
