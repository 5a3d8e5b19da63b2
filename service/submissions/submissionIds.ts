/** One member has at most two submissions with a magazine: what it published, and what it considers. */
export const getSubmissionId = (submitterId: number, magazineId: number, isPending: boolean) =>
  submitterId * 10_000 + (magazineId % 1000) * 2 + Number(isPending);
