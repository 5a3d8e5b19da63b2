/** Names all submissions for their changes. */
export const SUBMISSIONS = 'submission';

/** A submission among the changes on their way: its edits take a moment each, its documents may take minutes. */
export function getSubmissionThings(submissionId: number) {
  const whole = `${SUBMISSIONS}/${submissionId}`;
  return {
    whole,
    edits: `${whole}/edits`,
    documents: `${whole}/documents`,
    messages: `${whole}/messages`,
    /** What becomes of it once it was sent. */
    status: `${whole}/status`,
    /** Those that wait on the device for the member's next visit. */
    unsentPhotos: `${whole}/photos`,
    unsentDocuments: `${whole}/document-files`,
  };
}
