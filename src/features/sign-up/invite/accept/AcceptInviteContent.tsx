import { useEffect, useEffectEvent } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { isRep } from '@/domain/profile/permissions';
import { fetchUserMergeableProfileDupes } from '@/domain/profile/profileDupeApi';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import type { Invite } from '@/features/network/invite';
import { isInviteUnclaimed } from '@/features/network/inviteRules';
import type { ProfileDupe } from '@/features/profile/profileDupe';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { WaitingStep } from '@/ui/steps/WaitingStep';

import { BadInviteContent } from '../BadInviteContent';
import { VerifySubmissionContent } from '../review/VerifySubmissionContent';
import { DuplicateProfileNotice, OwnInviteNotice, WrongInviteNotice } from './inviteNotices';
import { ProfileInviteContent } from './ProfileInviteContent';

interface AcceptInviteContentProps {
  readonly viewerSession: LoggedInSession;
  readonly isSignup: boolean;
  readonly invite: Invite | null;
  /** A member who has had an account may be invited once more, under a second profile. */
  readonly checkForDupes: boolean;
  /** The member is on the way to the next screen. */
  readonly navigating: boolean;
  readonly onRefresh: () => Promise<void>;
  readonly onVerificationComplete: () => void;
  readonly onContinue: () => void;
}

interface DupeSearch {
  readonly slug: string;
  readonly recipientIds: readonly number[];
}

/** The member's second profile among the invited ones, or false. */
async function findInvitedDupe(
  apiClient: ApiClient,
  { slug, recipientIds }: DupeSearch,
): Promise<ProfileDupe | false> {
  try {
    const query = { slug, isSignup: false, isAdminViewer: false };
    const dupes = await fetchUserMergeableProfileDupes(apiClient, query);
    return dupes.find(({ profile }) => recipientIds.includes(profile.id)) ?? false;
  } catch (error) {
    reportError(error);
    return false;
  }
}

/** What an invite comes to depends on who the member is to it. */
export function AcceptInviteContent(props: AcceptInviteContentProps) {
  const { viewerSession, isSignup, invite, checkForDupes, onContinue } = props;
  const { slug } = viewerSession.profile;
  const recipientIds = invite?.recipients.map(({ profile }) => profile.id) ?? [];
  const viewerIsRecipient = invite?.recipients.some(({ profile }) => profile.slug === slug) ?? false;
  const isSender = invite !== null && (invite.sender.slug === slug || isRep(viewerSession, invite.sender));
  const isUnclaimed = invite !== null && isInviteUnclaimed(invite);
  const mayHaveDupe = checkForDupes && recipientIds.length > 0;
  const { req } = useFetcher(findInvitedDupe, { slug, recipientIds }, { enabled: mayHaveDupe });

  const trackView = useEffectEvent(() => {
    const isSubmission = Boolean(invite?.submission);
    const data = { isSignup, viewerIsRecipient, inviteFound: invite !== null, isUnclaimed, isSubmission };
    void trackEvent(viewerSession, { type: 'viewedAcceptInvite', data });
  });
  useEffect(() => trackView(), []);

  if (mayHaveDupe && req.data === null) return <WaitingStep />;
  if (mayHaveDupe && req.data) return <DuplicateProfileNotice />;

  // One that names nobody is for whoever has its link.
  const isForAnybody = recipientIds.length === 0 && !isSender;
  if (invite && (viewerIsRecipient || isForAnybody)) {
    const { submission, submissionWorks } = invite;
    if (!submission) return <ProfileInviteContent invite={invite} onContinue={onContinue} />;
    return (
      <VerifySubmissionContent
        invite={invite}
        navigating={props.navigating}
        onContinue={props.onVerificationComplete}
        onRefresh={props.onRefresh}
        submission={submission}
        submissionWorks={getSubmissionWorks(submissionWorks, submission.statusDate)}
        viewerSession={viewerSession}
      />
    );
  }
  if (invite && isUnclaimed) {
    return isSender ? (
      <OwnInviteNotice invite={invite} onContinue={onContinue} viewer={viewerSession.profile} />
    ) : (
      <WrongInviteNotice isSignup={isSignup} onContinue={onContinue} sender={invite.sender} />
    );
  }
  return (
    <StartStepLayout>
      <BadInviteContent invite={invite} onClearInvite={onContinue} />
    </StartStepLayout>
  );
}
