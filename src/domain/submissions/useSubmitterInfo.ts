import { useMemo } from 'react';

import { isLoggedIn, type Session } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { canProfileSubmit } from '@/domain/profile/profileRules';

import type { Submission } from './submission';

interface SubmitterInfo {
  /** Who submits when nobody is asked. */
  readonly defaultSubmitter: Profile | null;
  /** Whom the member may choose from; nobody where there is no choice. */
  readonly otherValidSubmitters: readonly Profile[];
}

interface SubmitterQuestion {
  readonly session: Session;
  readonly submission?: Pick<Submission, 'submitter'> | null;
}

/** Who submits: the member, or one of the organisations that they act for. */
export function useSubmitterInfo({ session, submission }: SubmitterQuestion): SubmitterInfo {
  return useMemo(() => getSubmitterInfo({ session, submission }), [session, submission]);
}

export function getSubmitterInfo({ session, submission }: SubmitterQuestion): SubmitterInfo {
  if (!isLoggedIn(session)) return { defaultSubmitter: null, otherValidSubmitters: [] };
  if (submission) return { defaultSubmitter: submission.submitter, otherValidSubmitters: [] };

  const { profile, detail } = session;
  const managed = (detail.managedReps ?? []).map(({ managedProfile }) => managedProfile);
  const submitters = managed.filter(canProfileSubmit);
  return submitters.length > 0
    ? { defaultSubmitter: null, otherValidSubmitters: [profile, ...submitters] }
    : { defaultSubmitter: profile, otherValidSubmitters: [] };
}
