import { readFlag, readText } from '@/navigation/readParams';

/** What a list of submissions is narrowed to; null takes them all. */
export interface SubmissionListParams {
  readonly search: string | null;
  readonly status: string | null;
  /** Null leaves the archived ones out, unless something else is asked for. */
  readonly archived: boolean | null;
}

export const parseSubmissionListParams = (
  params: Readonly<Record<string, unknown>>,
): SubmissionListParams => ({
  search: readText(params.search),
  status: readText(params.status),
  archived: readFlag(params.archived),
});
