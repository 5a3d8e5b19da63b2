import { createContext, type ReactNode, use } from 'react';

import { InvariantError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';

interface SubmissionContextValue {
  readonly submission: Submission;
  /** For whom the submission is shown. */
  readonly forProfile: Profile;
  readonly teamInvite: TeamInvite;
  readonly refreshInvite: () => void;
}

const Context = createContext<SubmissionContextValue | null>(null);

interface SubmissionContextProps extends SubmissionContextValue {
  readonly children?: ReactNode;
}

/** Tells the views of a submission which one they belong to. */
export function SubmissionContext(props: SubmissionContextProps) {
  const { submission, forProfile, teamInvite, refreshInvite, children } = props;
  return <Context value={{ submission, forProfile, teamInvite, refreshInvite }}>{children}</Context>;
}

export function useSubmissionContext(): SubmissionContextValue {
  const value = use(Context);
  if (!value) throw new InvariantError('Missing submission context');
  return value;
}
