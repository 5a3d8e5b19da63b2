import { readNumber, readText } from '@/navigation/readParams';

interface SubmissionRouteParams {
  /** Whose submissions are shown. */
  readonly slug: string | null;
  readonly submissionId: number | null;
}

export const parseSubmissionRouteParams = (
  params: Readonly<Record<string, unknown>>,
): SubmissionRouteParams => ({
  slug: readText(params.slug),
  submissionId: readNumber(params.submissionId) || null,
});
