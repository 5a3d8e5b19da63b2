import { type ReactNode, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { InvariantError, normalizeError } from '@/core/errors';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useLatestRef } from '@/core/useLatestRef';
import { useRedirectIfLoggedOut } from '@/features/auth/useRedirectIfLoggedOut';
import type { Profile } from '@/features/profile/profile';
import {
  getCallForWorkListRoute,
  getCallForWorkRoute,
  getStartRoute,
  getSubmitRoute,
} from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { SubmitPricingOptionsModal } from '../pricing/SubmitPricingOptionsModal';
import type { StartSubmissionParams, Submission } from '../submission';
import { startSubmission as createSubmission } from '../submissionApi';
import { useRestrictedSubmissionInfo } from '../useRestrictedSubmissionInfo';
import { useSubmitterInfo } from '../useSubmitterInfo';
import { getStartSubmissionPath } from './getStartSubmissionPath';
import { OrgSubmitterSelectorModal } from './OrgSubmitterSelectorModal';
import { getStartRefusal, type StartRefusal } from './startRefusal';
import { StartRefusalDialog } from './StartRefusalDialog';

/** The chosen option stays in sight for a moment, and the picker until the editor covers it. */
const CHOICE_SHOWS_MS = 400;
const SCREEN_OPENS_MS = 1000;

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
}

interface StartSubmission {
  /** Says whether there is a submission now. A failure stands in the request. */
  readonly startSubmission: (params: StartSubmissionParams) => Promise<boolean>;
  readonly startReq: RequestState<null>;
  /** The questions on the way, for the caller to place on its screen. */
  readonly modalContent: ReactNode;
}

interface OptionQuestion {
  readonly submission: Submission;
  readonly buttonUsed: string | null;
  readonly isAnswered?: boolean;
}

/** Begins a submission to a call, and takes the member to its editor. */
export function useStartSubmission(options: StartOptions): StartSubmission {
  const { orgSlug, catSlug, groupId = null, source = 'startSubmission', redirect = false } = options;
  const { showOwnerInfo = false, navAfterStart = true } = options;
  const apiClient = useApiClient();
  const session = useSession();
  const router = useRouter();
  const redirectIfLoggedOut = useRedirectIfLoggedOut();
  const { defaultSubmitter, otherValidSubmitters } = useSubmitterInfo({ session });
  const restrictionRef = useLatestRef(useRestrictedSubmissionInfo({ publisherSlug: orgSlug }));

  const [startReq, reqActions] = useRequestReducer<null>();
  const isStartingRef = useRef(false);
  const [answerSubmitter, setAnswerSubmitter] = useState<((submitter: Profile | null) => void) | null>(null);
  const [optionQuestion, setOptionQuestion] = useState<OptionQuestion | null>(null);
  const [refused, setRefused] = useState<{
    readonly refusal: StartRefusal;
    readonly submitter: Profile | null;
  } | null>(null);

  /** From here on the member may start again. */
  function release() {
    isStartingRef.current = false;
    reqActions.reset();
  }

  function giveUp() {
    if (redirect) router.replace(getCallForWorkRoute(orgSlug, catSlug, groupId || 'startSubmission'));
    else release();
  }

  async function startSubmission(params: StartSubmissionParams): Promise<boolean> {
    // A second press would make a second submission.
    if (isStartingRef.current) return false;
    isStartingRef.current = true;
    reqActions.start();

    if (!isLoggedIn(session)) {
      const target = getStartSubmissionPath(params, groupId);
      if (redirect) {
        router.replace(getStartRoute({ source, target }));
      } else {
        redirectIfLoggedOut({ source, target });
        release();
      }
      return false;
    }

    let submitter = defaultSubmitter;
    try {
      if (otherValidSubmitters.length > 0) {
        submitter = await askSubmitter();
        if (!submitter) {
          giveUp();
          return false;
        }
      }
      if (!restrictionRef.current.canSubmit(submitter)) {
        await showRestriction();
        giveUp();
        return false;
      }
      if (!submitter) throw new InvariantError('A submitter must be set in order to start a submission');

      const submission = await createSubmission(apiClient, { ...params, submitterSlug: submitter.slug });
      if (navAfterStart) goOn(submission, params);
      return true;
    } catch (error) {
      const refusal = getStartRefusal(error);
      if (refusal) {
        setRefused({ refusal, submitter });
      } else {
        isStartingRef.current = false;
        reqActions.fail(normalizeError(error));
      }
      return false;
    }
  }

  /** Null when the member turns back. The choice holds for this one start. */
  function askSubmitter(): Promise<Profile | null> {
    return new Promise((resolve) => setAnswerSubmitter(() => resolve));
  }

  function showRestriction() {
    const { restrictedMessage } = restrictionRef.current.restrictedInfo;
    return showAlertDialog({
      title: t('submissionRestricted'),
      message: restrictedMessage ?? t('submissionsRestrictedGeneric'),
    });
  }

  function goOn(submission: Submission, { pricingOptionId, buttonUsed }: StartSubmissionParams) {
    const { pricingOptions = [] } = submission.category;
    if (pricingOptionId || pricingOptions.length <= 1) openEditor(submission, buttonUsed);
    else setOptionQuestion({ submission, buttonUsed });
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

  async function submitWithOption({ submission, buttonUsed }: OptionQuestion, save: Promise<unknown>) {
    setOptionQuestion({ submission, buttonUsed, isAnswered: true });
    await save.catch((error: unknown) => console.warn('Unable to update submission option', error));
    await wait(CHOICE_SHOWS_MS);
    openEditor(submission, buttonUsed);
    await wait(SCREEN_OPENS_MS);
    setOptionQuestion(null);
  }

  const modalContent = (
    <>
      {optionQuestion ? (
        <SubmitPricingOptionsModal
          onChangeSelectedPricingOption={(_option, _isProOption, save) =>
            void submitWithOption(optionQuestion, save)
          }
          onClose={() => {
            setOptionQuestion(null);
            if (!optionQuestion.isAnswered) giveUp();
          }}
          showOwnerInfo={showOwnerInfo}
          submission={optionQuestion.submission}
        />
      ) : null}
      {refused ? (
        <StartRefusalDialog
          {...refused}
          onDismiss={() => {
            setRefused(null);
            giveUp();
          }}
          onExplore={() => {
            setRefused(null);
            if (!redirect) release();
            router.navigate(getCallForWorkListRoute({ refreshKey: null }));
          }}
        />
      ) : null}
      {answerSubmitter && isLoggedIn(session) ? (
        <OrgSubmitterSelectorModal
          onCancel={() => {
            answerSubmitter(null);
            setAnswerSubmitter(null);
          }}
          onClose={() => {
            // After a choice this answers nothing any more.
            answerSubmitter(null);
            setAnswerSubmitter(null);
          }}
          onSelect={answerSubmitter}
          validSubmitters={otherValidSubmitters}
          viewerSession={session}
        />
      ) : null}
    </>
  );
  return { startSubmission, startReq, modalContent };
}

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
