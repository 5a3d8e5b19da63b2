import type { Submission } from '@/domain/submissions/submission';

import type { Work, WorkEditRight } from './work';

/** A work together with what the member who asks may do with it. */
export interface WorkWithSecurityInfo {
  readonly work: Work;
  readonly canView: boolean;
  readonly canEdit: boolean;
  readonly canChangePublicStatus: boolean;
  /** It may go to a call that wants works nobody else has. */
  readonly canSubmitExclusive: boolean;
  readonly canSubmitNonExclusive: boolean;
  readonly fileInfo: Readonly<Record<string, unknown>> | null;
}

export interface WorkOwnerInfo {
  readonly slug: string;
  /** Those that hold the work. */
  readonly submissions: readonly Submission[];
  readonly editRights: readonly WorkEditRight[];
  /** A list, or one text with commas. */
  readonly adminTags: readonly string[] | string;
}
