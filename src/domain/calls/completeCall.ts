import type { SubmissionCategory } from './submissionCategory';

const NOTHING = {
  title: '',
  genres: [],
  allowedExtensions: [],
  imageRequirements: [],
  videoRequirements: [],
} as const satisfies Partial<SubmissionCategory>;

/** Not every call says all that a call can say. What it leaves out counts as empty. */
export function completeCall<TCall extends SubmissionCategory>(call: TCall): TCall {
  const missing = Object.entries(NOTHING).filter(([name]) => !call[name as keyof typeof NOTHING]);
  return missing.length > 0 ? { ...call, ...Object.fromEntries(missing) } : call;
}
