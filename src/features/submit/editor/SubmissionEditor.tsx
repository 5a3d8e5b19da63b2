import { useEffect, useRef, useState } from 'react';

import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isCategoryOpen } from '@/domain/calls/callRules';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { getShortName } from '@/domain/profile/profileNames';
import { AddSubmissionWorkError } from '@/domain/submissions/AddSubmissionWorkError';
import type { Submission } from '@/domain/submissions/submission';
import {
  addWorkToSubmission,
  removeWorkFromSubmission,
  reorderSubmissionWorks,
} from '@/domain/submissions/submissionApi';
import { refreshAttachments } from '@/domain/submissions/submissionAttachments';
import { useSubmissionTeamInviteFetcher } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import { useEditWorkState } from '@/features/add-work/edit/useEditWorkState';
import { EditableWorkSetProvider } from '@/features/add-work/set/EditableWorkSetProvider';
import type { WorkCollection } from '@/features/add-work/set/workSet';
import { changeOpenScreens } from '@/navigation/changeOpenScreens';
import { readNumber } from '@/navigation/readParams';
import { getSubmissionRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { WebTitle } from '@/ui/controls/WebTitle';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { Center } from '@/ui/theme/Box';
import { useTheme } from '@/ui/theme/themes';

import { getInitialCollectionFromSubmission, getSubmissionWorkRules } from '../submissionWorkRules';
import { isExclusivityNew } from './exclusivity';
import { fetchEditableSubmission, readSubmission } from './fetchEditableSubmission';
import { handleSubmit } from './handleSubmit';
import { SubmissionEditorContent } from './SubmissionEditorContent';
import { type StartInfo, useStartEvent } from './useStartEvent';

interface SubmissionEditorProps extends StartInfo {
  readonly submissionId: number;
  readonly forProfileSlug: string;
  readonly onRefresh: () => void;
  /** The member is on the way to the next screen, and the submission is not what it was. */
  readonly onComplete: () => void;
}

/** One submission, loaded once: a refresh mounts another editor. */
export function SubmissionEditor(props: SubmissionEditorProps) {
  const { submissionId, forProfileSlug, onRefresh, onComplete } = props;
  const apiClient = useApiClient();
  const router = useRouter();
  const editorSession = useLoggedInSession();
  const { forProfileSession, collabs } = useEditWorkState({ forProfileSlug });
  const { req, actions } = useFetcher(fetchEditableSubmission, { submissionId });
  const { teamInvite, refreshInvite } = useSubmissionTeamInviteFetcher({ forProfileSlug, submissionId });
  const [reorderError, setReorderError] = useState<Error | null>(null);

  const checkCall = async (shown: Submission) => {
    const latest = await readSubmission(apiClient, submissionId);
    refreshAttachments(latest);
    if (latest.paid && !shown.paid) {
      onRefresh();
      return false;
    }
    const { category: call, pricingOption, isProOption } = latest;
    actions.success((now) => now && { ...now, category: call, pricingOption, isProOption });
    return isCategoryOpen(call) && !isExclusivityNew(shown.category, call);
  };
  if (req.error) throw req.error;

  const submission = req.data;
  const isLockedOut =
    submission?.status === 'deleted' || (Boolean(submission?.locked) && !isStaffAdmin(editorSession));
  useStartEvent(submission, props);
  useWayOut(isLockedOut ? submission : null);

  if (!submission || !forProfileSession || !collabs || isLockedOut) return <Waiting />;
  const { profile, account } = forProfileSession;
  const { submitter, category } = submission;
  if (submitter.id !== profile.id) throw new Error('Submitter does not match profile');

  const collection: WorkCollection = {
    async addWorkToCollection({ work, order }) {
      try {
        return await addWorkToSubmission({ apiClient, work, order, submission });
      } catch (error) {
        // A lost connection is no refusal: the photo waits for the next one.
        const cause = error instanceof AddSubmissionWorkError ? error.rootCause : null;
        throw isUnanswered(cause) ? cause : error;
      }
    },
    async removeWorkFromCollection(work) {
      await removeWorkFromSubmission(apiClient, work, submission);
      showActionFeedback({ type: 'info', message: t('photoRemoved') });
    },
    async reorderWorks(workIds) {
      try {
        await reorderSubmissionWorks(apiClient, submission, workIds);
        showActionFeedback({ type: 'info', message: t('orderSaved') });
      } catch (error) {
        if (isUnanswered(error)) throw error; // it is sent again
        setReorderError(normalizeError(error));
      }
    },
  };

  return (
    <EditableWorkSetProvider
      {...collection}
      {...getSubmissionWorkRules(profile, editorSession, category)}
      collabs={collabs}
      editorSession={editorSession}
      forProfile={profile}
      initialCollection={getInitialCollectionFromSubmission(submission, editorSession)}
      purpose="submission"
      submissionId={submissionId}
    >
      <WebTitle>{`${t('submit')} - ${getShortName(category.owner.fullName, category.owner.defaultSpecialtyName)}`}</WebTitle>
      <SubmissionEditorContent
        onCheckCall={() => checkCall(submission)}
        onCompleteSubmission={async (choices) => {
          await handleSubmit(apiClient, router, { ...choices, editorSession, submission });
          onComplete();
        }}
        onRead={actions.success}
        onRefresh={onRefresh}
        privateWorkCount={account.privateWorkCount ?? 0}
        refreshInvite={() => void refreshInvite()}
        reorderError={reorderError}
        submission={submission}
        teamInvite={teamInvite}
      />
    </EditableWorkSetProvider>
  );
}

/** Leads from a submission that can't be edited any more to its page. */
function useWayOut(locked: Submission | null) {
  const router = useRouter();
  const isLeftRef = useRef(false);
  useEffect(() => {
    if (!locked || isLeftRef.current) return;
    isLeftRef.current = true;
    // Where the editor was opened from its page, the way back would lead to that twice.
    changeOpenScreens(({ name, params }) =>
      name === 'submission' && readNumber(params.submissionId) === locked.id ? null : params,
    );
    router.replace(getSubmissionRoute({ slug: locked.submitter.slug, submissionId: locked.id }));
  }, [locked, router]);
}

function Waiting() {
  const { colors } = useTheme();
  return (
    <Center height={400}>
      <Spinner2 color={colors.muted} timeout={500} />
    </Center>
  );
}
