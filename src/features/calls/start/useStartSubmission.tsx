import { type ReactNode, useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { makeOnce } from '@/core/requests/makeOnce';
import { sendOrRefresh } from '@/core/requests/refusals';
import type { RequestState } from '@/core/requests/useRequestReducer';
import { LEAVING, useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import { fetchUnfinishedSubmission } from '@/domain/calls/callApi';
import type { Profile } from '@/domain/profile/profile';
import type {
  StartSubmissionParams,
  StartSubmissionRequest,
  Submission,
} from '@/domain/submissions/submission';
import { startSubmission as createSubmission } from '@/domain/submissions/submissionApi';
import { setUnfinishedSubmissionStoreState } from '@/domain/submissions/unfinishedSubmissionStore';
import { useSubmitterInfo } from '@/domain/submissions/useSubmitterInfo';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import {
  getCallForWorkListRoute,
  getCallForWorkRoute,
  getStartRoute,
  getSubmitRoute,
} from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

import { getStartSubmissionPath } from './getStartSubmissionPath';
import { getStartRefusal } from './startRefusal';
import { SCREEN_OPENS_MS, useOptionQuestion } from './useOptionQuestion';
import { useRefusalNotice } from './useRefusalNotice';
import { useRestrictionCheck } from './useRestrictionCheck';
import { useSubmitterQuestion } from './useSubmitterQuestion';

interface StartOptions {
  readonly orgSlug: string;
  readonly catSlug: string;
  /** Where the call was found, for analytics. */
  readonly groupId?: string | null;
  readonly source?: string;
  /** For a screen that shows nothing by itself: it makes room for whatever comes next. */
  readonly redirect?: boolean;
  readonly showOwnerInfo?: boolean;
  /** `false` opens nothing once the submission is there. */
  readonly navAfterStart?: boolean;
  /** For a screen that has its own way to other calls. */
  readonly onExplore?: () => void;
  /** Reads the call again, for a screen that shows it: what the member chose there may be gone. */
  readonly refreshCall?: () => unknown;
}

interface StartSubmission {
  /** Says whether there is a submission now. A failure stands in the request. */
  readonly startSubmission: (params: StartSubmissionParams) => Promise<boolean>;
  readonly startReq: RequestState<null>;
  /** The questions on the way, for the caller to place on its screen. */
  readonly modalContent: ReactNode;
}

/** Begins a submission to a call, and takes the member to its editor. */
export function useStartSubmission(options: StartOptions): StartSubmission {
  const { orgSlug, catSlug, groupId = null, source = 'startSubmission', redirect = false } = options;
  const { showOwnerInfo = false, navAfterStart = true, onExplore, refreshCall } = options;
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSession();
  const router = useRouter();
  const redirectIfLoggedOut = useRedirectIfLoggedOut();
  const { defaultSubmitter, otherValidSubmitters } = useSubmitterInfo({ session });
  const checkRestriction = useRestrictionCheck(orgSlug);
  const [startReq, submit, { reset }] = useSubmitRequest<null>();
  const isStartingRef = useRef(false);

  /** From here on the member may start again. */
  function release() {
    isStartingRef.current = false;
    reset();
  }

  function giveUp() {
    if (redirect) router.replace(getCallForWorkRoute(orgSlug, catSlug, groupId || 'startSubmission'));
    else release();
  }

  function openEditor({ id, submitter }: Submission, buttonUsed: string | null) {
    const editor = { orgSlug, catSlug, submissionId: id, slug: submitter.slug, buttonUsed, groupId };
    if (redirect) {
      router.replace(getSubmitRoute(editor));
      return;
    }
    // Who went elsewhere meanwhile finds the submission at its call.
    if (router.isFocused()) router.navigate(getSubmitRoute(editor));
    setTimeout(release, SCREEN_OPENS_MS);
  }

  const { askSubmitter, submitterModal } = useSubmitterQuestion(otherValidSubmitters);
  const { askOption, optionModal } = useOptionQuestion({
    showOwnerInfo,
    onAnswered: openEditor,
    onCancel: giveUp,
  });
  const { tellRefusal, refusalModal } = useRefusalNotice({
    onDismiss: giveUp,
    onExplore() {
      if (!redirect) release();
      if (onExplore) onExplore();
      else router.navigate(getCallForWorkListRoute({ refreshKey: null }));
    },
  });

  async function startSubmission(params: StartSubmissionParams): Promise<boolean> {
    // A second press would make a second submission.
    if (isStartingRef.current) return false;
    isStartingRef.current = true;
    let hasBegun = false;
    const error = await submit(async () => {
      hasBegun = await askAndStart(params);
      return LEAVING; // unless it was given up
    });
    if (error) isStartingRef.current = false;
    return hasBegun;
  }

  async function askAndStart(params: StartSubmissionParams): Promise<boolean> {
    if (!isLoggedIn(session)) {
      goToLogin(params);
      return false;
    }

    const hasChoice = otherValidSubmitters.length > 0;
    if (!hasChoice && !defaultSubmitter)
      throw new InvariantError('A submitter must be set in order to start a submission');
    const submitter = hasChoice ? await askSubmitter() : defaultSubmitter;
    if (!submitter) {
      giveUp();
      return false;
    }
    try {
      return await sendOrRefresh(() => startAs(submitter, params), refreshCall);
    } catch (error) {
      const refusal = getStartRefusal(error);
      if (!refusal) throw error;
      tellRefusal({ refusal, submitter });
      return false;
    }
  }

  async function startAs(submitter: Profile, params: StartSubmissionParams): Promise<boolean> {
    if (!(await checkRestriction(submitter))) {
      giveUp();
      return false;
    }
    const submission = await beginOnce(apiClient, { ...params, submitterSlug: submitter.slug });
    // Who turns back before the editor opens goes on with it next time.
    if (defaultSubmitter) {
      store.setState((state) => setUnfinishedSubmissionStoreState(state, params, submission));
    }
    if (navAfterStart) goOn(submission, params);
    return true;
  }

  function goToLogin(params: StartSubmissionParams) {
    const target = getStartSubmissionPath(params, groupId);
    if (redirect) {
      router.replace(getStartRoute({ source, target }));
    } else {
      redirectIfLoggedOut({ source, target });
      release();
    }
  }

  function goOn(submission: Submission, { pricingOptionId, buttonUsed }: StartSubmissionParams) {
    const { pricingOptions = [] } = submission.category;
    // What is paid for can't be chosen anew.
    const hasChoice = !pricingOptionId && pricingOptions.length > 1 && !submission.paid;
    if (!hasChoice) openEditor(submission, buttonUsed);
    else askOption({ submission, buttonUsed });
  }

  const modalContent = (
    <>
      {optionModal}
      {refusalModal}
      {submitterModal}
    </>
  );
  return { startSubmission, startReq, modalContent };
}

/** Begins a submission, or goes on with the one that is there, be it from another device or a try whose answer got lost. */
function beginOnce(apiClient: ApiClient, request: StartSubmissionRequest): Promise<Submission> {
  const { submitterSlug, orgSlug, catSlug } = request;
  async function find() {
    const begun = await fetchUnfinishedSubmission(apiClient, request);
    return begun && createSubmission(apiClient, { ...request, unfinishedSubmissionId: begun.id });
  }
  return makeOnce(`submission/${submitterSlug}/${orgSlug}/${catSlug}`, {
    before: null,
    find,
    make: async () => (await find()) ?? createSubmission(apiClient, request),
  });
}
