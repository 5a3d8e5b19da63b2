import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import type { HeldCallValues } from '../edit/callFormValues';

export interface CallSectionProps {
  /** As it was when the form opened. */
  readonly call: SubmissionCategory;
  readonly held: HeldCallValues;
  readonly hold: (changes: Partial<HeldCallValues>) => void;
}
